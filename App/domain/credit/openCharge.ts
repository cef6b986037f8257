import { formatCurrency } from "@lib/amounts/formatCurrency";
import i18n from "@locales/i18n";
import { alert } from "@platform/alert";
import { askBeforeClosing } from "@platform/askBeforeClosing";
import { AsyncStorageKeys, getAsyncStorageItem, removeAsyncStorageItem, setAsyncStorageItem } from "@storage";
import { AppState, Platform } from "react-native";
import { signedInCustomer } from "../clients/asker";
import type { PaymentReceipt } from "./payment.types";

/** Whose they are, until the end has been told. On the device, since a phone may end the app meanwhile. */
const { begunPayment: BEGUN_PAYMENT, openCharge: OPEN_CHARGE } = AsyncStorageKeys;

let isCharging = false;

/** Not in browsers: the page that pays may be open beside the one that starts, and still charge. */
export function beginPayment() {
  if (Platform.OS !== "web") setAsyncStorageItem(BEGUN_PAYMENT, signedInCustomer() ?? "");
}

/** From here on the payment is no longer one that surely wasn't charged. */
export async function whileCharging<Outcome>(charge: () => Promise<Outcome>) {
  removeAsyncStorageItem(BEGUN_PAYMENT);
  setAsyncStorageItem(OPEN_CHARGE, signedInCustomer() ?? "");
  const mayClose = askBeforeClosing();
  isCharging = true;
  try {
    return await charge();
  } finally {
    isCharging = false;
    mayClose();
  }
}

/** The end is on the screen, which nobody sees before they are back in the app. */
function forgetOnceSeen(key: string) {
  if (AppState.currentState !== "background") return removeAsyncStorageItem(key);
  const subscription = AppState.addEventListener("change", (state) => {
    if (state !== "active") return;
    subscription.remove();
    removeAsyncStorageItem(key);
  });
}

export const closePayment = () => forgetOnceSeen(BEGUN_PAYMENT);
export const closeCharge = () => forgetOnceSeen(OPEN_CHARGE);

/** For a receipt that has no screen any more. */
export const tellPaid = ({ amount, confirmationNumber }: PaymentReceipt) =>
  alert(
    i18n.t("credit.confirmationSuccess.successfulPayment"),
    `${formatCurrency(amount)}\n${i18n.t("credit.confirmationSuccess.authorizedNumber")} ${confirmationNumber}`,
    [{ text: "OK", onPress: closeCharge }],
  );

export const tellNotCharged = () =>
  alert(i18n.t("credit.payments.notCharged.title"), i18n.t("credit.payments.notCharged.message"), [
    { text: "OK", onPress: closePayment },
  ]);

/** The charge may have been made: to offer it once more could take the money twice. */
export const tellUnknownCharge = () =>
  alert(i18n.t("credit.payments.unknownOutcome.title"), i18n.t("credit.payments.unknownOutcome.message"), [
    { text: "OK", onPress: closeCharge },
  ]);

/** For a start after the app, or the page, was closed in the middle of a payment. A charge that goes on tells its own end. */
export function tellOpenCharge() {
  const customer = signedInCustomer();
  if (!customer || isCharging) return;
  if (customer === getAsyncStorageItem(OPEN_CHARGE)) tellUnknownCharge();
  else if (customer === getAsyncStorageItem(BEGUN_PAYMENT)) tellNotCharged();
}
