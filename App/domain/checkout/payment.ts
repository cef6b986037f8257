import { monthNumber } from "@lib/pure/monthNames";
import { ToastHelper } from "@lib/ToastHelper";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { ocapi } from "../clients/ocapi";
import type { CardPaymentRecord, CardRecord } from "../clients/ocapiBodies";
import { sendChange } from "../clients/sendChange";
import { GetCardType } from "../paymentInstruments/cardBrands";
import { type GuestCard, keepGuestCard } from "./guestCard";
import { changeOwnBasket } from "./ownBasket";
import { SecureEntries, writeSecureEntry } from "./secureEntries";

type CardPayment = GuestCard &
  Pick<CardPaymentRecord, "paymentMethodId" | "customParams"> & {
    cvv?: string;
    /** A customer's saved card, in place of a whole one. */
    customerPaymentInstrumentId?: string;
  };

export type BasketPayment = (
  | ({ method: "credit-debit-card" } & CardPayment)
  /** `paymentInstrumentId` is the payment that the gift card replaces. */
  | { method: "gift-card"; code: string; paymentInstrumentId?: string }
  | { method: "Paypal"; email: string }
) & { amount?: number };

type Target = { basketId: string; amount?: number };

/** Adds a payment to the shopper's basket. */
export const savePayment = (payment: BasketPayment) =>
  changeOwnBasket((basketId) => pay(payment, { basketId, amount: payment.amount }));

async function pay(payment: BasketPayment, target: Target) {
  switch (payment.method) {
    case "credit-debit-card":
      return payByCard(payment, target);
    case "gift-card": {
      const current = (await paymentsOf(target)).at(-1);
      const { code, paymentInstrumentId = current?.payment_instrument_id } = payment;
      const gift = { ...target, code };
      const paymentMethodId = "GIFT_CERTIFICATE";
      if (current?.payment_method_id !== paymentMethodId || !paymentInstrumentId) {
        return addOnce({ ...target, paymentMethodId }, () => ocapi.postGiftCardToBag(gift));
      }
      const replace = () => ocapi.patchGiftCardToBag({ ...gift, paymentInstrumentId });
      return sendChange(replace, replace);
    }
    case "Paypal":
      // Nobody waits for it: the payer goes on to PayPal's own pages.
      ocapi.savePayPalInstrumentToBag({ ...target, email: payment.email }).catch(notifyCrashMonitor);
      return undefined;
    default:
      throw new Error("There is no such way to pay");
  }
}

const paymentsOf = async (basket: { basketId: string }) =>
  (await ocapi.getBag(basket)).payment_instruments ?? [];

/** The basket may have the payment though the answer got lost: sent once more it would be there twice. */
async function addOnce(
  { basketId, paymentMethodId = "CREDIT_CARD" }: { basketId: string; paymentMethodId?: string },
  add: () => ReturnType<typeof ocapi.getBag>,
) {
  const known = (await paymentsOf({ basketId })).map((one) => one.payment_instrument_id);
  return sendChange(add, async () => {
    const basket = await ocapi.getBag({ basketId });
    const isThere = basket.payment_instruments?.some(
      (one) => one.payment_method_id === paymentMethodId && !known.includes(one.payment_instrument_id),
    );
    return isThere ? basket : undefined;
  });
}

function payByCard(card: CardPayment, target: Target) {
  const { customerPaymentInstrumentId, paymentMethodId, customParams, cvv } = card;
  const record = cardRecord(card);
  const { expiryMonth, expiryYear } = record;

  // A saved card may come without its date: the shop knows it.
  const isDated = Boolean(card.expMonth) || !customerPaymentInstrumentId;
  if (isDated && !(expiryMonth && new Date(expiryYear, expiryMonth - 1) > new Date())) {
    ToastHelper.error("Card is already expired"); // what the shop answers decides
  } else if (customerPaymentInstrumentId) {
    writeSecureEntry(SecureEntries.customerPaymentInstrumentId, customerPaymentInstrumentId);
  } else {
    keepGuestCard(card);
  }

  const payment = { ...target, paymentMethodId, customParams };
  if (!customerPaymentInstrumentId) return addCard({ ...payment, ...record, cvv });
  return addOnce(payment, () =>
    ocapi.postAddExistingPaymentInstrumentToBag({ ...payment, customerPaymentInstrumentId }),
  );
}

/** Pays a basket with a whole card. */
export const addCard = (payment: { basketId: string } & CardPaymentRecord) =>
  addOnce(payment, () => ocapi.postCreditCardToBag(payment));

/** A card as it was typed, under the names of the shop's requests. */
export const cardRecord = ({ cardHolderName, cardNumber = "", expMonth = "", expYear }: GuestCard) =>
  ({
    cardHolderName,
    cardNumber,
    cardType: GetCardType(cardNumber),
    expiryMonth: monthNumber(expMonth),
    expiryYear: Number(expYear),
  }) satisfies CardRecord;
