import { BagSelectors } from "@legacyState/bag";
import CheckoutCreators, { type CheckoutPayment, CheckoutSelectors } from "@legacyState/checkout";
import type { StoreState } from "@legacyState/reducer";
import { monthNumber } from "@lib/monthNames";
import { ToastHelper } from "@lib/ToastHelper";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { AsyncStorageKeys, getAsyncStorageItemBoolean } from "@storage";
import { useStore } from "react-redux";
import { ocapi } from "../clients/ocapi";
import type { CardPaymentRecord } from "../clients/ocapiBodies";
import { sendChange } from "../clients/sendChange";
import { GetCardType } from "../paymentInstruments/cardBrands";
import { useCardMutation } from "../paymentInstruments/usePaymentInstruments";
import { keepGuestCard } from "./guestCard";
import { SecureEntries, writeSecureEntry } from "./secureEntries";
import { useBasketStep } from "./useBasketStep";

type CardPayment = Omit<CheckoutPayment, "code" | "paymentInstrumentId"> &
  Pick<CardPaymentRecord, "paymentMethodId" | "customParams"> & {
    /** A customer's saved card. */
    customerPaymentInstrumentId?: string;
  };

export type PaymentInput = (
  | ({ method: "credit-debit-card" } & CardPayment)
  /** `paymentInstrumentId` is the payment that the gift card replaces. */
  | { method: "gift-card"; code: string; paymentInstrumentId?: string }
  | { method: "Paypal"; email: string }
) & {
  /** Counts only while the bag's own total isn't known. */
  amount?: number;
};

type Target = { basketId: string; amount?: number };
type Instrument = ReturnType<typeof CheckoutSelectors.getPaymentMethod>;

export function useSavePaymentMethodMutation() {
  const store = useStore<StoreState>();
  return useCardMutation(
    useBasketStep({
      send(basketId, payment: PaymentInput) {
        const state = store.getState();
        const target = { basketId, amount: BagSelectors.getKnownTotal(state) ?? payment.amount };
        const known = state.bag.data?.paymentInstruments ?? [];
        return pay(payment, target, known, CheckoutSelectors.getPaymentMethod(state));
      },
      success: () => CheckoutCreators.savePaymentMethodSuccess(),
      failure: CheckoutCreators.savePaymentMethodFailure,
      problem: "Error saving payment method",
    }),
  );
}

async function pay(payment: PaymentInput, target: Target, known: Instrument[], current: Instrument) {
  switch (payment.method) {
    case "credit-debit-card":
      return addOnce(payment.paymentMethodId || "CREDIT_CARD", target, known, () =>
        payByCard(payment, target),
      );
    case "gift-card": {
      const { code, paymentInstrumentId = current?.paymentInstrumentId } = payment;
      const gift = { ...target, code };
      if (current?.paymentMethodId !== "GIFT_CERTIFICATE" || !paymentInstrumentId) {
        return addOnce("GIFT_CERTIFICATE", target, known, () => ocapi.postGiftCardToBag(gift));
      }
      const replace = () => ocapi.patchGiftCardToBag({ ...gift, paymentInstrumentId });
      return sendChange(replace, replace);
    }
    case "Paypal":
      // Nobody waits for it: the payer goes on to PayPal's own pages.
      ocapi.savePayPalInstrumentToBag({ ...target, email: payment.email }).catch(notifyCrashMonitor);
  }
  return undefined;
}

/** The basket may have the payment though the answer got lost: sent once more it would be there twice. */
const addOnce = (
  methodId: string,
  { basketId }: Target,
  known: Instrument[],
  add: () => ReturnType<typeof ocapi.getBag>,
) =>
  sendChange(add, async () => {
    const basket = await ocapi.getBag({ basketId });
    const ids = known.map((instrument) => instrument?.paymentInstrumentId);
    const isThere = basket.payment_instruments?.some(
      (one) => one.payment_method_id === methodId && !ids.includes(one.payment_instrument_id),
    );
    return isThere ? basket : undefined;
  });

function payByCard({ method: _, ...card }: { method: string } & CardPayment, target: Target) {
  const { customerPaymentInstrumentId = "", expMonth = "", expYear, cardNumber = "", ...rest } = card;
  const isGuest = getAsyncStorageItemBoolean(AsyncStorageKeys.isGuest);
  const expiryMonth = monthNumber(expMonth);
  const expiryYear = Number(expYear);

  // A saved card may come without its date: the shop knows it.
  const isDated = Boolean(expMonth) || isGuest;
  if (isDated && !(expiryMonth && new Date(expiryYear, expiryMonth - 1) > new Date())) {
    ToastHelper.error("Card is already expired"); // what the shop answers decides
  } else if (isGuest) {
    keepGuestCard(card);
  } else {
    writeSecureEntry(SecureEntries.customerPaymentInstrumentId, customerPaymentInstrumentId);
  }

  const { paymentMethodId, customParams } = card;
  return isGuest
    ? ocapi.postCreditCardToBag({
        ...rest,
        ...target,
        cardNumber,
        cardType: GetCardType(cardNumber),
        expiryMonth,
        expiryYear,
      })
    : ocapi.postAddExistingPaymentInstrumentToBag({
        ...target,
        customerPaymentInstrumentId,
        paymentMethodId,
        customParams,
      });
}
