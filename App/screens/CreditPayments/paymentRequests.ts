/*
 * Turns what the steps gathered into the two requests of a payment: the bank's authentication,
 * then the charge. The caller passes the same correlationId to both, which ties them together.
 */
import type { RouteParams } from "@routes/routeParams";
import { Metrics } from "@themes/Metrics";

export type Payment = RouteParams["CreditPaymentWebView"];

/**
 * "6048-1100" becomes "60481100"; null gives an empty string.
 */
const digitsOf = (number?: string | null) => (number ?? "").replace(/\D/g, "");
/**
 * "2031" and "31" both give "31".
 */
const lastTwo = (year: string) => year.slice(-2);

/** Asks the debit card's bank whether its holder may pay. Nothing is charged yet. */
export function authenticationOf({ amount, debitCard }: Payment, correlationId: string) {
  // A square as wide as the screen less 32, in whole units: 390.5 gives 358.
  const size = Math.trunc(Metrics.screenWidth - 32);
  const request = { paymentAmount: amount.value, screenWidth: size, screenHeight: size, correlationId };
  // A saved card is sent by its token, without number or expiry.
  if (!debitCard.isNewCard) return { cardToken: debitCard.savedDebitCard.cardToken, ...request };

  const { cardNumber, expirationMonth, expirationYear, storeCard } = debitCard.newDebitCard;
  return {
    cardNumber: digitsOf(cardNumber),
    expirationMonth,
    expirationYear: lastTwo(expirationYear),
    storeCard,
    ...request,
  };
}

/** Charges the debit card. The server takes each token once. */
export function chargeOf(payment: Payment, authenticatedPaymentToken: string, correlationId: string) {
  const { debitCard, creditCard, payForOtherCardNumber } = payment;
  const { expirationMonth, expirationYear, securityCode } = debitCard.isNewCard
    ? debitCard.newDebitCard
    : debitCard.savedDebitCard;
  // A typed number wins over the selected card; being empty, it falls through.
  return {
    authenticatedPaymentToken,
    cardAcceptor: "Mobile APP",
    correlationId,
    currency: "MXN",
    expirationMonth,
    expirationYear: lastTwo(expirationYear),
    marvosaCardNumber: digitsOf(payForOtherCardNumber || creditCard?.cardNumber),
    securityCode,
  };
}
