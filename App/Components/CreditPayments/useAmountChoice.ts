import { PaymentAmountVariants } from "@domain/credit/PaymentAmountVariants";
import type { PayableCard, PaymentAmountSelection } from "@domain/credit/payment.types";
import { useState } from "react";

const { MINIMUM_PAYMENT, MINIMUM_PAYMENT_PLUS_MSI, NO_INTEREST_BALANCE, OTHER_AMOUNT, TOTAL_PAYMENT } =
  PaymentAmountVariants;

/** What the card system says can be paid. */
const amountsOf = (card: PayableCard) => [
  { id: MINIMUM_PAYMENT, label: "credit.paymentsDetail.minimumPayment", value: card.minimumPayment },
  {
    id: MINIMUM_PAYMENT_PLUS_MSI,
    label: "credit.paymentsDetail.minimumPaymentPlusMSI",
    value: card.minimumPaymentWithMsi,
  },
  {
    id: NO_INTEREST_BALANCE,
    label: "credit.paymentsDetail.noInterestBalance",
    value: card.noInterestPaymentAmount,
  },
  {
    id: TOTAL_PAYMENT,
    label: "credit.paymentsDetail.totalAmount",
    value: Number.parseFloat(card.totalBalance ?? ""),
  },
];

type Choice = {
  id?: PaymentAmountVariants;
  /** The free amount as it stands in its field. */
  typed: string;
  hasError: boolean;
};

/** The amount that is chosen for a card. Another card begins anew. */
export function useAmountChoice(card: PayableCard, kept?: PaymentAmountSelection) {
  const start: Choice = {
    id: kept?.selectedId,
    typed: kept?.isOtherValue ? kept.value : "",
    hasError: false,
  };
  const [stored, setStored] = useState({ cardId: card.id, choice: start });
  const choiceIn = ({ cardId, choice }: typeof stored) => (cardId === card.id ? choice : start);
  const change = (next: (choice: Choice) => Partial<Choice>) =>
    setStored((latest) => {
      const choice = choiceIn(latest);
      return { cardId: card.id, choice: { ...choice, ...next(choice) } };
    });

  const { id, typed, hasError } = choiceIn(stored);
  const amounts = amountsOf(card);
  const due = amounts.filter(({ value }) => value > 0);
  /** Nothing for the free amount. */
  const chosen = id === OTHER_AMOUNT ? undefined : (due.find((amount) => amount.id === id) ?? due[0]);
  return { amounts, chosen, typed, hasError, change };
}
