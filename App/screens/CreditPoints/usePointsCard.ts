import { isCardBlocked } from "@domain/credit/cardHelpers";
import { useCreditCardDetails } from "@domain/credit/useCreditCardDetails";
import { useCreditCards } from "@domain/credit/useCreditCards";
import { useFreshCards } from "@domain/credit/useFreshCards";
import { isEmptyObject } from "@lib/pure/isRecord";
import { useState } from "react";

/** The card whose points are shown: the one the screen was opened with, until its holder chooses another. */
export function usePointsCard(cardToken?: string) {
  const { data, isLoading, isLoadingError, refetch } = useCreditCards();
  const { cardsList, linkedCards } = data;
  const [choice, setChoice] = useState<{ cardId: string; cardToken?: string }>();

  const cardOf = (cardId?: string) => cardsList.find(({ id }) => id === cardId);
  const offeredCards = linkedCards.filter((card) => !isCardBlocked(card));
  const chosen = choice?.cardToken === cardToken ? cardOf(choice?.cardId) : undefined;
  // A link brings no card, and a card may have been removed.
  const card = chosen ?? cardOf(cardToken) ?? offeredCards[0] ?? cardsList[0];
  const { cardDetails, loading, refetch: refetchDetails } = useCreditCardDetails(card?.id ?? cardToken ?? "");
  useFreshCards();

  return {
    card,
    cardDetails,
    offeredCards,
    onValueChange: (cardId: string) => setChoice({ cardId, cardToken }),
    isLoading: isLoading || loading,
    hasNoList: isLoadingError,
    loadList: () => void refetch(),
    // An answer can come without them: points of 0 would be untrue.
    hasNoDetails: !!card && isEmptyObject(cardDetails),
    loadDetails: () => void refetchDetails(),
  };
}

export type PointsCard = ReturnType<typeof usePointsCard>;
