/*
 * Tells the shopper that no store was found and offers one way on, a button that calls
 * showAllStores. The content is centred while it fits and scrolls when it does not, and the first
 * text is an alert, so that screen readers can announce it.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { ScrollView } from "react-native";
import { Button } from "../DesignSystem/Button/Button";
import { Text } from "../DesignSystem/Text/Text";

export function NoStores({ showAllStores }: { showAllStores: () => void }) {
  const { t } = useTranslation();
  return (
    <ScrollView contentContainerStyle={tailwind`grow items-center justify-center gap-4 p-4`}>
      <Icons.StorLocator width={48} height={48} />
      <Text role="alert" fontWeight="medium" className="text-center">
        {t("storeLocator.noSearchResult")}
      </Text>
      <Text className="text-center text-sm">{t("storeLocator.noSearchResultDesc")}</Text>
      <Button
        title={t("storeLocator.viewAllStores")}
        onPress={showAllStores}
        containerClassName="mt-4 self-stretch"
      />
    </ScrollView>
  );
}
