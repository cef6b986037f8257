import { monthNumber } from "@lib/monthNames";
import { ToastHelper } from "@lib/ToastHelper";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { ocapi } from "../clients/ocapi";
import type { CardPaymentRecord, CardRecord } from "../clients/ocapiBodies";
import { sendChange } from "../clients/sendChange";
import { GetCardType } from "../paymentInstruments/cardBrands";
import { type GuestCard, keepGuestCard } from "./guestCard";
import { type Basket, changeOwnBasket } from "./ownBasket";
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

type Instruments = NonNullable<Basket["paymentInstruments"]>;
type Target = { basketId: string; amount?: number };

/** Adds a payment to the basket, which has those that are `known`. */
export const savePayment = (payment: BasketPayment, known: Instruments = []) =>
  changeOwnBasket((basketId) => pay(payment, { basketId, amount: payment.amount }, known));

async function pay(payment: BasketPayment, target: Target, known: Instruments) {
  switch (payment.method) {
    case "credit-debit-card":
      return payByCard(payment, target, known);
    case "gift-card": {
      const current = known.at(-1);
      const { code, paymentInstrumentId = current?.paymentInstrumentId } = payment;
      const gift = { ...target, code };
      if (current?.paymentMethodId !== "GIFT_CERTIFICATE" || !paymentInstrumentId) {
        const paymentMethodId = "GIFT_CERTIFICATE";
        return addOnce({ ...target, paymentMethodId }, known, () => ocapi.postGiftCardToBag(gift));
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

/** The basket may have the payment though the answer got lost: sent once more it would be there twice. */
const addOnce = (
  { basketId, paymentMethodId = "CREDIT_CARD" }: { basketId: string; paymentMethodId?: string },
  known: Instruments = [],
  add: () => ReturnType<typeof ocapi.getBag>,
) =>
  sendChange(add, async () => {
    const basket = await ocapi.getBag({ basketId });
    const ids = known.map((instrument) => instrument.paymentInstrumentId);
    const isThere = basket.payment_instruments?.some(
      (one) => one.payment_method_id === paymentMethodId && !ids.includes(one.payment_instrument_id),
    );
    return isThere ? basket : undefined;
  });

function payByCard(card: CardPayment, target: Target, known: Instruments) {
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
  if (!customerPaymentInstrumentId) {
    return addCard({ ...payment, ...record, cvv }, known);
  }
  return addOnce(payment, known, () =>
    ocapi.postAddExistingPaymentInstrumentToBag({ ...payment, customerPaymentInstrumentId }),
  );
}

/** Pays a basket with a whole card. */
export const addCard = (payment: { basketId: string } & CardPaymentRecord, known?: Instruments) =>
  addOnce(payment, known, () => ocapi.postCreditCardToBag(payment));

/** A card as it was typed, under the names of the shop's requests. */
export const cardRecord = ({ cardHolderName, cardNumber = "", expMonth = "", expYear }: GuestCard) =>
  ({
    cardHolderName,
    cardNumber,
    cardType: GetCardType(cardNumber),
    expiryMonth: monthNumber(expMonth),
    expiryYear: Number(expYear),
  }) satisfies CardRecord;
