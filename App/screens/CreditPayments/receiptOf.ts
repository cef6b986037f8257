/*
 * Builds the receipt from the payment's own data and the transaction number, cutting numbers typed
 * in full to their last four digits before they reach the route params.
 */
import type { PaymentReceipt } from "@domain/credit/payment.types";
import { getBrandByNumber } from "@domain/paymentInstruments/cardBrands";
import type { Payment } from "./paymentRequests";

/** What is shown of a payment that was made. */
export function receiptOf(payment: Payment, transaction?: string | null): PaymentReceipt {
  const { amount, debitCard, creditCard, payForOtherCardNumber } = payment;
  // One of the two is set; the fallbacks below pick it.
  const { savedDebitCard, newDebitCard } = debitCard;
  // The time is taken on calling, so call this when the charge's outcome arrives.
  return {
    amount: amount.value,
    amountLabel: amount.label,
    card: payForOtherCardNumber
      ? { cardDescription: "Marvosa", cardMaskedNumber: payForOtherCardNumber.slice(-4) }
      : {
          cardDescription: creditCard?.cardDescription ?? "",
          cardMaskedNumber: creditCard?.maskedCardNumber ?? "",
        },
    debitCard: {
      cardBrand: savedDebitCard?.cardBrand || getBrandByNumber(newDebitCard?.cardNumber),
      cardNumber: (savedDebitCard?.maskedCardNumber || newDebitCard?.cardNumber || "").slice(-4),
    },
    confirmationNumber: transaction ?? "",
    confirmationTime: Date.now(),
  };
}
