/*
 * Puts shortcuts and the customer service section below the cards, and turns each shortcut into a
 * logged interaction followed by a navigation. The interaction is logged first, under the same
 * screen name that the service section gets. Only the way to the benefits carries parameters,
 * taken from the chosen card.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { CustomerServiceSection } from "@components/Account/CustomerServiceSection";
import type { NavigationProp } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import { useTranslation } from "react-i18next";
import { DashboardsContentSlot } from "./DashboardsContentSlot";

type CustomerBottomAreaProps = {
  /** Last four digits of the card that was chosen, or empty. */
  maskedCard: string;
  cardFranchise: string;
  /**
   * Only navigate is asked for, so a caller or a test can pass a small object.
   */
  navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, "navigate">;
};

const log = (label: string) =>
  void analyticsEvents.logInteraction(label, AnalyticsScreenNames.MyMarvosaCards);

/** What stands below the cards, and also where there are none. */
export function CustomerBottomArea({ maskedCard, cardFranchise, navigation }: CustomerBottomAreaProps) {
  const { t } = useTranslation();

  const navigateToBenefits = () => {
    log("beneficios");
    const backButtonText = `${t("credit.cardMovements.backBtn")} * ${maskedCard}`;
    // For a card ending in 4425 the text of the back button ends in "* 4425". With no card chosen
    // the key is left out altogether, so no text ends in a bare asterisk.
    navigation.navigate(Routes.Benefits, { cardFranchise, ...(maskedCard && { backButtonText }) });
  };
  const navigateToPromotions = () => {
    log("promociones");
    navigation.navigate(Routes.CreditPromotions);
  };
  const navigateToInsurance = () => {
    log("seguros marvosa");
    navigation.navigate(Routes.Insurance);
  };

  return (
    <>
      <DashboardsContentSlot
        onPressBenefits={navigateToBenefits}
        onPressPromotions={navigateToPromotions}
        onPressInsurance={navigateToInsurance}
      />
      <CustomerServiceSection showProtection analyticsScreenName={AnalyticsScreenNames.MyMarvosaCards} />
    </>
  );
}
