import { PaymentAmountVariants } from "@domain/credit/PaymentAmountVariants";
import type { PayableCard, PaymentAmountSelection } from "@domain/credit/payment.types";
import { amountsOf } from "@domain/credit/paymentAmounts";
import { useState } from "react";

type Choice = {
  cardId: string;
  id: PaymentAmountVariants;
  /** The free amount as it stands in its field. */
  typed: string;
  hasError: boolean;
};

/** The amount that is chosen for a card. Another card begins anew. */
export function useAmountChoice(card: PayableCard, kept?: PaymentAmountSelection) {
  const amounts = amountsOf(card);
  const due = amounts.filter(({ value }) => value > 0);
  const start: Choice = {
    cardId: card.id,
    id: kept?.selectedId ?? due[0]?.id ?? PaymentAmountVariants.OTHER_AMOUNT,
    typed: kept?.isOtherValue ? kept.value : "",
    hasError: false,
  };
  const [choice, setChoice] = useState(start);
  if (choice.cardId !== card.id) setChoice(start);
  const change = (next: (choice: Choice) => Partial<Choice>) =>
    setChoice((latest) => ({ ...latest, ...next(latest) }));

  const { id, typed, hasError } = choice;
  const isFree = id === PaymentAmountVariants.OTHER_AMOUNT;
  /** Nothing for the free amount, nor when what was chosen is no longer due. */
  const chosen = due.find((amount) => amount.id === id);
  return { amounts, chosen, isFree, typed, hasError, change };
}
