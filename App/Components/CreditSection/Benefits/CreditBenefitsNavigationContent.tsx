/*
 * Lists the benefits of one section, with an optional heading above and a notice below that can be
 * closed. The owner picks the section through sectionKey and gets the pressed benefit back.
 * RemoteComponent receives the same props as the local list, which is its fallback and keeps just
 * one piece of state, whether the notice is shown.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { RemoteComponent } from "@components/RemoteComponent/RemoteComponent";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, View } from "react-native";
import { Pressable } from "../../DesignSystem/Pressable/Pressable";
import { BenefitsListSection } from "./BenefitsListSection";
import type { BenefitNavigationItem, BenefitsData } from "./benefits.types";

type CreditBenefitsNavigationContentProps = {
  benefitsData: BenefitsData;
  sectionKey: string;
  /**
   * Gets the whole item, with the fields that this list doesn't read.
   */
  onPressBenefit: (benefit: BenefitNavigationItem) => void;
};

export default function CreditBenefitsNavigationContent(props: CreditBenefitsNavigationContentProps) {
  return (
    <RemoteComponent
      path="Components/CreditSection/Benefits/CreditBenefitsNavigationContent"
      fallback={<BenefitList {...props} />}
      {...props}
    />
  );
}

function BenefitList({ benefitsData, sectionKey, onPressBenefit }: CreditBenefitsNavigationContentProps) {
  const { t } = useTranslation();
  // Not tied to a section: once closed, the notice stays closed when sectionKey changes, until the
  // list is mounted anew.
  const [isNoticeShown, setIsNoticeShown] = useState(true);
  const section = benefitsData.benefitsNavigationList[sectionKey];
  // A key that the table doesn't have draws nothing. The hooks stand above this return so that
  // their order is the same on every render.
  if (!section) return null;
  const { sectionTitle, navigationItems, advertisement } = section;

  // Rows are keyed by title, so the titles within a section must differ.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={tailwind`bg-background`}
      contentContainerStyle={tailwind`column px-4 pb-6 pt-7`}
    >
      {sectionTitle ? (
        <Text role="heading" fontWeight="medium" className="uppercase">
          {t(sectionTitle)}
        </Text>
      ) : null}
      <View style={tailwind`mt-4`}>
        {navigationItems?.map((benefit) => (
          <BenefitsListSection
            key={String(benefit.title)}
            name={typeof benefit.title === "string" ? t(benefit.title) : ""}
            onPress={() => onPressBenefit(benefit)}
          />
        ))}
      </View>
      {isNoticeShown && (
        <View style={tailwind`mt-4 flex-row items-center gap-3 bg-white p-4`}>
          <Pressable aria-label={t("_close")} onPress={() => setIsNoticeShown(false)}>
            <Icons.CloseSmall />
          </Pressable>
          <Text className="flex-1">{t(advertisement)}</Text>
        </View>
      )}
    </ScrollView>
  );
}
