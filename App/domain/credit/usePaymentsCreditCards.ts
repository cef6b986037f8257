import { useState } from "react";
import type { MarvosaCard } from "./MarvosaCard";
import type { PayableCard } from "./payment.types";
import { useCreditCards } from "./useCreditCards";

/** The cards that can be paid. */
export function usePaymentsCreditCards() {
  const { data, ...query } = useCreditCards();
  // A payment names its card by the number.
  const cardsList = data.cardsList.filter(({ cardNumber }) => cardNumber).map(payable);
  return { ...query, data: { cardsList, isNoCards: cardsList.length === 0 } };
}

const payable = (card: MarvosaCard): PayableCard => ({
  ...card,
  minimumPayment: Number.parseFloat(card.minimumPayment ?? ""),
  minimumPaymentWithMsi: Number.parseFloat(card.minimumPaymentWithMsi ?? ""),
  noInterestPaymentAmount: Number.parseFloat(card.noInterestPaymentAmount ?? ""),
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
