/*
 * Shows the benefits of one card tier at a time. The remote screen brings the lists of all tiers
 * at once, and sectionKey picks the one to show: it starts from the cardFranchise in the route and
 * changes when a card is pressed, without another request. Pressing a benefit hands the whole item
 * to the detail screen, which needs no request for it.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import {
  type BenefitNavigationItem,
  benefitsDataList,
} from "@components/CreditSection/Benefits/benefits.types";
import { sectionKeyOf } from "@components/CreditSection/Benefits/benefitTiers";
import CardListSection from "@components/CreditSection/Benefits/CardListSection";
import CreditBenefitsHeaderContent from "@components/CreditSection/Benefits/CreditBenefitsHeaderContent";
import CreditBenefitsNavigationContent from "@components/CreditSection/Benefits/CreditBenefitsNavigationContent";
import { Loader } from "@components/DesignSystem/Loader/Loader";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { useBackLabel } from "@components/Headers/useBackLabel";
import { getValueFromRemoteScreen, useGetRemoteScreenQuery } from "@domain/content";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { usePhoneOnItsSide } from "@hooks/usePhoneOnItsSide";
import { tailwind } from "@lib/pure/tailwind";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

const log = (label: string) =>
  void analyticsEvents.logInteraction(label, AnalyticsScreenNames.CreditBenefits);

/**
 * Keyed by the same section keys that pressing a card yields. A key that isn't here is logged as
 * "tarjeta marvosa".
 */
const labels: Record<string, string> = {
  "card-benefit-vanta": "tarjeta vanta",
  "card-benefit-orbel": "tarjeta orbel",
};

/** What a card of each tier brings its holder. */
export function BenefitsContainer({ navigation, route }: ScreenProps<"Benefits">) {
  const { t } = useTranslation();
  // The screen can be opened without params.
  const { cardFranchise, backButtonText } = route.params ?? {};
  // Worked out on the first render alone; from then on the shopper's choice holds, even if the
  // route's params change.
  const [sectionKey, setSectionKey] = useState(() => sectionKeyOf(cardFranchise));
  const { data, isLoading, refetch } = useGetRemoteScreenQuery({ screenName: "CreditBenefitsNavigation" });
  // Just the first entry counts. Content without a usable list leaves benefitsNavigationList
  // undefined, which is treated below like a failed load.
  const benefitsData = getValueFromRemoteScreen("benefitsData", data, benefitsDataList)?.[0];
  const { benefitsNavigationList } = benefitsData ?? {};
  const isOnItsSide = usePhoneOnItsSide();
  useBackLabel(navigation, backButtonText);
  useLogScreenAnalytics(AnalyticsScreenNames.CreditBenefits);

  // For "card-benefit-orbel" this logs "tarjeta orbel" and shows that section.
  const toggleCardBenefits = (key: string) => {
    log(labels[key] ?? "tarjeta marvosa");
    setSectionKey(key);
  };

  const handleBenefitPress = (benefit: BenefitNavigationItem) => {
    log(t(benefit.title));
    navigation.navigate(Routes.BenefitsDetail, {
      data: benefit,
      backTitle: t("credit.benefits.detail.backText"),
    });
  };

  // The list is checked before isLoading, so benefits already there stay on screen whatever the
  // query does. With no list and no load under way, the shopper gets a retry, be it for a failure
  // or for content of the wrong shape.
  return (
    <ScreenView containerClassName="bg-background">
      <View style={tailwind`bg-white`}>
        <View style={tailwind`column p-4`}>
          {!isOnItsSide && <CreditBenefitsHeaderContent cardFranchise={cardFranchise} />}
          <CardListSection cardFranchise={cardFranchise} onPressCard={toggleCardBenefits} />
        </View>
      </View>
      {benefitsNavigationList ? (
        <CreditBenefitsNavigationContent
          benefitsData={{ benefitsNavigationList }}
          sectionKey={sectionKey}
          onPressBenefit={handleBenefitPress}
        />
      ) : isLoading ? (
        <View style={tailwind`column p-4`}>
          <Loader />
        </View>
      ) : (
        <LoadFailure onRetry={() => void refetch()} />
      )}
    </ScreenView>
  );
}
