import { useState } from "react";
import type { MarvosaCard } from "./MarvosaCard";
import type { PayableCard } from "./payment.types";
import { useCreditCards } from "./useCreditCards";

/** The cards that can be paid. */
export function usePaymentsCreditCards() {
  const { data, ...query } = useCreditCards();
  return { ...query, data: { cardsList: data.cardsList.map(payable), isNoCards: data.isNoCards } };
}

const payable = (card: MarvosaCard): PayableCard => ({
  ...card,
  minimumPayment: Number(card.minimumPayment) || 0,
  minimumPaymentWithMsi: Number(card.minimumPaymentWithMsi) || 0,
  noInterestPaymentAmount: Number(card.noInterestPaymentAmount) || 0,
});

/** The card that is being paid: the one asked for, until another is chosen. */
export function usePaymentsCreditCard(cardId?: string) {
  const { data, isLoading } = usePaymentsCreditCards();
  const [selectedCardId, onSelectCardId] = useState(cardId);
  return {
    cardsList: data.cardsList,
    selectedCardId,
    onSelectCardId,
    selectedCard: data.cardsList.find(({ id }) => id === selectedCardId),
    loading: isLoading,
  };
}
