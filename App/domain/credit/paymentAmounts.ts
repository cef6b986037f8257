import { PaymentAmountVariants } from "./PaymentAmountVariants";
import type { PayableCard, PaymentAmountSelection } from "./payment.types";

const { MINIMUM_PAYMENT, MINIMUM_PAYMENT_PLUS_MSI, NO_INTEREST_BALANCE, TOTAL_PAYMENT } =
  PaymentAmountVariants;

/** What the card system says can be paid. */
export const amountsOf = (card: PayableCard) => [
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

/** Whether the card still owes exactly what was chosen. An amount that was typed is the holder's own. */
export const isOwed = (card: PayableCard, { isOtherValue, selectedId, value }: PaymentAmountSelection) =>
  isOtherValue || amountsOf(card).some((due) => due.id === selectedId && String(due.value) === value);
