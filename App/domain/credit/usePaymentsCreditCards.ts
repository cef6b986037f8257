import { noop } from "@lib/pure/noop";
import { delay } from "@lib/pure/promises";
import { useState } from "react";
import { lookTwice } from "./loadCards";
import type { MarvosaCard } from "./MarvosaCard";
import type { PayableCard, PaymentAmountSelection } from "./payment.types";
import { isOwed } from "./paymentAmounts";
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

/** Somebody waits for it, and before a charge nobody can leave. */
const LONGEST_LOOK_MS = 10_000;

/** Reads again whether a card still owes what was chosen for it. Nothing, when that can't be read. */
export function useDebtReader(amount: PaymentAmountSelection, cardId?: string) {
  const { refetch } = useCreditCards();
  return async () => {
    if (amount.isOtherValue) return true;
    const look = lookTwice(() => refetch({ throwOnError: true }));
    const answer = await Promise.race([look, delay(LONGEST_LOOK_MS)]).catch(noop);
    const card = answer?.data?.cardsList.find(({ id }) => id === cardId);
    return answer?.data && !!card && isOwed(payable(card), amount);
  };
}
