/*
 * Draws the points of a card that expire next and the statement of the others, both taken from the
 * card's details. It shares usePointsCard, PointsFrame and DetailsFailure with the points screen,
 * so loading, failing and retrying work alike in both.
 */
import { AnalyticsScreenNames } from "@analytics";
import { PointCardSection } from "@components/Points/PointCardSection";
import { PointsStatements } from "@components/Points/PointsStatements";
import { PointsToBeExpiredSection } from "@components/Points/PointsToBeExpiredSection";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/pure/tailwind";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { DetailsFailure } from "./DetailsFailure";
import { PointsFrame } from "./PointsFrame";
import { usePointsCard } from "./usePointsCard";

/** Which points of a card expire next, and how it came by the others. */
export function PointsDetailsContainer({ navigation, route }: ScreenProps<"CreditPointsDetails">) {
  const { t } = useTranslation();
  // The token is that of the card which the points screen was showing; it may be undefined, and
  // the hook has to cope with that.
  const points = usePointsCard(route.params?.cardToken);
  const { cardDetails } = points;
  useLogScreenAnalytics(AnalyticsScreenNames.CreditPointsDetails);

  // Both sections need the details, so one failure replaces them together, while the way to the
  // promotions stays.
  return (
    <PointsFrame title={t("points.details.title")} points={points}>
      <View style={tailwind`bg-background py-4`}>
        {points.hasNoDetails ? (
          <DetailsFailure onRetry={points.loadDetails} />
        ) : (
          <>
            <PointsToBeExpiredSection
              points={cardDetails.expiringPoints}
              expireDate={cardDetails.expiringPointsDate}
            />
            <PointsStatements card={cardDetails} />
          </>
        )}
      </View>
      <PointCardSection
        title={t("points.card.title")}
        description={t("points.card.description")}
        btnText={t("points.btn.discover")}
        onPress={() => navigation.navigate(Routes.CreditPromotions)}
      />
    </PointsFrame>
  );
}
