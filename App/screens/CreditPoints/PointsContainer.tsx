/*
 * Draws one card's points, their worth in money and its refund, with a sheet of explanation for
 * each kind of figure. usePointsCard turns the route's token into the card and its details; the
 * totals come from the card, while the conversions need the details, which can fail by themselves
 * and be loaded again. The sheets are all mounted at the end of the screen, and the sections open
 * them through handles kept in a ref.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import { ConvertPointsSection } from "@components/Points/ConvertPointsSection";
import { InfoSheet } from "@components/Points/InfoSheet";
import { PointCardSection } from "@components/Points/PointCardSection";
import { PointsOpportunitiesSection } from "@components/Points/PointsOpportunitiesSection";
import { TotalPointsSection } from "@components/Points/TotalPointsSection";
import { hasRefund } from "@domain/credit/hasRefund";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/pure/tailwind";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { DetailsFailure } from "./DetailsFailure";
import { PointsFrame } from "./PointsFrame";
import { usePointsCard } from "./usePointsCard";

/** The explanations, each with its texts. */
const infos = {
  single: "singlePoints",
  purchases: "pointsForPurchase",
  bonuses: "pointBonuses",
  refundSheet: "refund",
} as const;
type Info = keyof typeof infos;
/**
 * Object.keys is typed as plain strings; the cast holds because infos is a constant with exactly
 * these keys.
 */
const infoKeys = Object.keys(infos) as Info[];

const log = (label: string) => void analyticsEvents.logInteraction(label, AnalyticsScreenNames.CreditPoints);

/** The points of a card, what they are worth, and the refund that waits. */
export function PointsContainer({ navigation, route }: ScreenProps<"CreditPoints">) {
  const { t } = useTranslation();
  const points = usePointsCard(route.params?.cardToken);
  const { card, cardDetails } = points;
  // A ref and not state, since opening a sheet needs no new render of this screen. An entry is
  // missing or null while its sheet isn't mounted.
  const sheets = useRef<Partial<Record<Info, PageSheetHandle | null>>>({});
  // Returns the handler for a press. It looks up the handle only when pressed, because during the
  // first render no sheet has set one yet.
  const explain = (info: Info) => () => sheets.current[info]?.open();
  useLogScreenAnalytics(AnalyticsScreenNames.CreditPoints);

  const showDetails = () => {
    log("detalles");
    // Passes on the card that is shown, which needn't be the one of the route: another may have
    // been chosen, or the route had none.
    navigation.navigate(Routes.CreditPointsDetails, { cardToken: card?.id });
  };
  const showPromotions = () => {
    log("descubrir mas");
    navigation.navigate(Routes.CreditPromotions);
  };

  // Without a card both totals are NaN and not 0, since Number(undefined) is NaN. Failed details
  // replace only the two conversions.
  return (
    <PointsFrame title={t("points.title")} points={points}>
      <TotalPointsSection
        totalPoints={Number(card?.pointsTotal)}
        pointsAmount={Number(card?.pointsAmount)}
        onPress={explain("single")}
        onPressDetails={showDetails}
      />
      <View style={tailwind`bg-background pb-4`}>
        {points.hasNoDetails ? (
          <DetailsFailure onRetry={points.loadDetails} />
        ) : (
          <>
            <ConvertPointsSection
              type="purchase"
              points={cardDetails.purchasePoints}
              convertedPoints={cardDetails.purchasePointsAmount}
              handleOpenInfo={explain("purchases")}
            />
            <ConvertPointsSection
              type="bonus"
              points={cardDetails.points}
              convertedPoints={cardDetails.pointsAmount}
              handleOpenInfo={explain("bonuses")}
            />
          </>
        )}
      </View>
      {card && hasRefund(card) && (
        <PointsOpportunitiesSection
          refunds={Number(card.reimbursementAmount)}
          expireDate={card.reimbursementExpiration}
          missing={cardDetails.reimbursementMissing}
          percentage={cardDetails.reimbursementPercentage}
          onRefundInfoPress={explain("refundSheet")}
        />
      )}
      <PointCardSection
        title={t("points.card.title")}
        description={t("points.card.description")}
        btnText={t("points.btn.discover")}
        onPress={showPromotions}
      />
      {infoKeys.map((info) => (
        <InfoSheet
          key={info}
          ref={(sheet) => {
            // React calls this with the handle on mounting and with null on unmounting, so no
            // stale handle is kept.
            sheets.current[info] = sheet;
          }}
          title={t(`points.popup.${infos[info]}.title`)}
          description={t(`points.popup.${infos[info]}.description`)}
          onClose={() => sheets.current[info]?.close()}
        />
      ))}
    </PointsFrame>
  );
}
