/*
 * Lists the promotions handed over in the route's parameters and ends with two links, to the
 * banks' promotions and to the terms. Nothing is fetched here: the texts come from the caller and
 * the two addresses from the environment's configuration. Both links open in the app's common web
 * view.
 */
import { Icon } from "@components/DesignSystem/Icon/Icon";
import InfoBlock from "@components/DesignSystem/InfoBlock/InfoBlock";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { getEnvironmentValues } from "@config/appConfig";
import { tailwind } from "@lib/pure/tailwind";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useTranslation } from "react-i18next";
import { ScrollView, TouchableOpacity } from "react-native";

/** The promotions of a product, and where to read about those of the banks. */
export function SpecialSalesContainer({ navigation, route }: ScreenProps<"SpecialSales">) {
  const { t } = useTranslation();
  const { bankPromotionsWeb, termsOfServiceWeb } = getEnvironmentValues().urls;
  // Drops a promotion only if both texts are empty strings. A null counts as different from "", so
  // one with a null callout, an empty name and details stays, and is shown without a title.
  const promotions = route.params.promotions.filter(
    ({ calloutMsg, name }) => calloutMsg !== "" || name !== "",
  );
  const open = (uri: string) => navigation.navigate(Routes.CommonWebView, { uri, title: "" });

  // The title uses || so that an empty callout gives way to the name, and an empty name to
  // undefined. Details of "Desde $3,000" become "*Desde $3,000", while empty details give no
  // description instead of a lone asterisk.
  return (
    <ScreenView containerClassName="bg-white">
      <ScrollView contentContainerStyle={tailwind`column grow`}>
        {promotions.map(({ id, calloutMsg, name, details }) => (
          <InfoBlock
            key={id ?? calloutMsg}
            title={calloutMsg || name || undefined}
            description={details ? `*${details}` : undefined}
            leftIcon="card"
            descriptionStyleOverride="text-gray15"
          />
        ))}
        <LinkRow title={t("specialSales.allBankPromotions")} onPress={() => open(bankPromotionsWeb)} />
        <LinkRow title={t("specialSales.termsAndConditions")} onPress={() => open(termsOfServiceWeb)} />
      </ScrollView>
    </ScreenView>
  );
}

const LinkRow = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="link"
    activeOpacity={0.8}
    onPress={onPress}
    style={tailwind`min-h-14 flex-row items-center justify-between border-b border-border px-5 py-4`}
  >
    <Text className="shrink text-sm">{title}</Text>
    <Icon iconName="ChevronRight" width={24} height={24} />
  </TouchableOpacity>
);
