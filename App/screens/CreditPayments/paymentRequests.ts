import type { PaymentReceipt } from "@domain/credit/payment.types";
import type { RouteParams } from "@navigation/routeParams";
import { onlineManager } from "@tanstack/react-query";
import { Metrics } from "@themes/Metrics";

export type Payment = RouteParams["CreditPaymentWebView"];

const digitsOf = (number?: string | null) => (number ?? "").replace(/\D/g, "");
const lastTwo = (year: string) => year.slice(-2);

/** Asks the debit card's bank whether its holder may pay. Nothing is charged yet. */
export function authenticationOf({ amount, debitCard }: Payment, correlationId: string) {
  const size = Math.trunc(Metrics.screenWidth - 32);
  const request = { paymentAmount: amount.value, screenWidth: size, screenHeight: size, correlationId };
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

export function receiptOf(payment: Payment, transaction?: string | null): PaymentReceipt {
  const { amount, debitCard, creditCard, payForOtherCardNumber } = payment;
  const { savedDebitCard, newDebitCard } = debitCard;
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

const brands: Record<string, string | undefined> = { 3: "AMEX", 4: "VISA", 6: "DISCOVER" };

export const getBrandByNumber = (cardNumber = "") => brands[cardNumber.charAt(0)] ?? "MASTERCARD";

/** The bank's page. What it tells its own window reaches the app. */
export const buildHtml = (markup: string) => `<html>
<head>
  <meta http-equiv="content-security-policy" content="frame-ancestors 'self' *">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <script>window.addEventListener("message", (event) => window.ReactNativeWebView.postMessage(event.data));</script>
</head>
<body>
  ${markup}
</body>
</html>`;

const reasons = new Map<unknown, string>([
  ["PAY_ERR_001", "invalidCardType"],
  ["PAY_ERR_002", "notPossibleValidate"],
  ["PAY_ERR_003", "3DSnotSupported"],
  ["PAY_ERR_004", "3DSnotDone"],
  ["PAY_ERR_005", "customerIsNotAble"],
  ["PAY_ERR_006", "errorInGateway"],
  ["PAY_ERR_007", "provideToken"],
  ["PAY_ERR_008", "tokenNotPresent"],
  ["PAY_ERR_009", "onlyMexican"],
  ["PAY_ERR_010", "notApproved"],
]);

/** The key of the text for a payment that wasn't made. */
export function refusalText(code: unknown) {
  const reason = reasons.get(code);
  if (reason) return `credit.paymentsDetail.error.${reason}`;
  return onlineManager.isOnline() ? "server.error.timeout" : "Network request failed";
}

/**
 * In answer to a charge these prove nothing: the gateway may have failed after it, and the token may be gone because
 * this very charge has used it. Browsers and phones send a request again by themselves when its connection breaks.
 */
const doubtful: readonly unknown[] = ["PAY_ERR_006", "PAY_ERR_008"];

type ChargeAnswer = { status: string | null; message: string | null; transaction: string | null };
type Outcome = { isPaid: true; transaction: string | null } | { isPaid: false; code: unknown };

/** What became of a charge; nothing, when its answer doesn't tell: a failure without a known reason may come after it. */
export async function outcomeOf(charge: Promise<ChargeAnswer | undefined>): Promise<Outcome | undefined> {
  const answer = await charge.catch((error) => ({
    status: "FAILED",
    message: messageOf(error),
    transaction: null,
  }));
  if (!answer) return undefined;
  const { status, message: code, transaction } = answer;
  if (status === "SUCCESS" || (status !== "FAILED" && transaction)) return { isPaid: true, transaction };
  return reasons.has(code) && !doubtful.includes(code) ? { isPaid: false, code } : undefined;
}

export const messageOf = (error: unknown) => (error instanceof Error ? error.message : undefined);
