/*
 * Gets the newest state of the card named by the route before showing its details. Until that has
 * arrived there is only a loader, and after a failed load only a retry, so no action is offered on
 * outdated data. The parts are put together here: CardDetailView receives the card, its secondary
 * cards and the component that draws it.
 */
import { AnalyticsScreenNames } from "@analytics";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import OverlayLoader from "@components/Loader/Loader";
import { useCreditCards } from "@domain/credit/useCreditCards";
import { useLatestCard } from "@domain/credit/useLatestCard";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import type { ScreenProps } from "@routes/routeParams";
import { useTranslation } from "react-i18next";
import { CardDetailView } from "./CardDetailView";
import { CreditCardArea } from "./CreditCardArea";

/** One card of the wallet: what can be done with it, and what was last done. */
export function CreditDetailsContainer({ route }: ScreenProps<"CreditDetails">) {
  const { t } = useTranslation();
  useLogScreenAnalytics(AnalyticsScreenNames.CreditDetails);
  const { card, isLoading, isLoadingError, refetch } = useLatestCard(route.params.card);
  const { data } = useCreditCards();

  // What the screen was opened with may be from before a payment.
  if (isLoading || isLoadingError) {
    return (
      <ScreenView containerClassName="bg-white">
        {isLoading ? <OverlayLoader /> : <LoadFailure onRetry={() => void refetch()} />}
      </ScreenView>
    );
  }

  // Secondary cards are looked up by the id of the fresh card. The route's list steps in only when
  // there is no entry: an empty list counts as an entry and is used.
  return (
    <ScreenView containerClassName="bg-white">
      <CardDetailView
        title={t("credit.resume.cardDetails")}
        card={card}
        secondaryCards={data.secondaryCardsByParentId[card.id] ?? route.params.secondaryCards}
        CreditCardArea={CreditCardArea}
      />
    </ScreenView>
  );
}
