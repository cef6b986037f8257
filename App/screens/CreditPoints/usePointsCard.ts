import { isCardBlocked } from "@domain/credit/cardHelpers";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { useCreditCardDetails } from "@domain/credit/useCreditCardDetails";
import { useCreditCards } from "@domain/credit/useCreditCards";
import { isEmptyObject } from "@lib/isRecord";
import { noop } from "@lib/noop";
import { useState } from "react";

type Choice = { cardId: string; cardToken?: string; cardsList: readonly MarvosaCard[] };

/** The card whose points are shown: the one the screen was opened with, until its holder chooses another. */
export function usePointsCard(cardToken?: string) {
  const { data, isLoading, isLoadingError, refetch } = useCreditCards();
  const { cardsList, linkedCards } = data;
  const [choice, setChoice] = useState<Choice>();

  const isCurrent = choice?.cardToken === cardToken && choice?.cardsList === cardsList;
  const cardId = isCurrent ? choice?.cardId : cardToken;
  const offeredCards = linkedCards.filter((card) => !isCardBlocked(card));
  // A link brings no card, and a card may have been removed.
  const card = cardsList.find(({ id }) => id === cardId) ?? offeredCards[0] ?? cardsList[0];
  const { cardDetails, loading, refetch: refetchDetails } = useCreditCardDetails(card?.id ?? cardToken ?? "");

  return {
    card,
    cardDetails,
    offeredCards,
    onValueChange: (cardId: string) => setChoice({ cardId, cardToken, cardsList }),
    isLoading: isLoading || loading,
    hasNoList: isLoadingError,
    loadList: () => void refetch(),
    // An answer can come without them: points of 0 would be untrue.
    hasNoDetails: !!card && isEmptyObject(cardDetails),
    loadDetails: () => void refetchDetails().catch(noop),
  };
}

export type PointsCard = ReturnType<typeof usePointsCard>;
