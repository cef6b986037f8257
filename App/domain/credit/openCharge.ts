import { formatCurrency } from "@lib/pure/amounts/formatCurrency";
import i18n from "@locales/i18n";
import { alert } from "@platform/alert";
import { inOnePage } from "@platform/inOnePage";
import { whenInFront } from "@platform/whenInFront";
import { AsyncStorageKeys, getAsyncStorageItem, removeAsyncStorageItem, setAsyncStorageItem } from "@storage";
import { AppState, Platform } from "react-native";
import { signedInCustomer } from "../clients/asker";
import type { PaymentReceipt } from "./payment.types";

/** Whose they are, until the end has been told. On the device, since a phone may end the app meanwhile. */
const { begunPayment: BEGUN_PAYMENT, openCharge: OPEN_CHARGE } = AsyncStorageKeys;

/** Set while this app, or page, has an end to tell. */
let haveTold: (() => void) | undefined;

/** Until it has told its end, neither new screens nor another page of the browser tell one. */
function keepTelling() {
  const told = new Promise<void>((resolve) => {
    haveTold = resolve;
  });
  void inOnePage(OPEN_CHARGE, () => told);
}

/** Not in browsers: the page that pays may be open beside the one that starts, and still charge. */
export function beginPayment() {
  if (Platform.OS !== "web") setAsyncStorageItem(BEGUN_PAYMENT, signedInCustomer() ?? "");
}

/** From here on the payment is no longer one that surely wasn't charged. */
export function beginCharge() {
  keepTelling();
  removeAsyncStorageItem(BEGUN_PAYMENT);
  setAsyncStorageItem(OPEN_CHARGE, signedInCustomer() ?? "");
}

function forget(key: string) {
  removeAsyncStorageItem(key);
  haveTold?.();
  haveTold = undefined;
}

export const closePayment = () => forget(BEGUN_PAYMENT);
export const closeCharge = () => forget(OPEN_CHARGE);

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

/** Whether it was paid elsewhere, only the holder knows while the card system doesn't answer. */
export const askToPayUnread = (amount: string) =>
  new Promise<boolean>((resolve) => {
    alert(i18n.t("credit.payments.unreadDebt.title"), i18n.t("credit.payments.unreadDebt.message"), [
      { text: i18n.t("cancel"), style: "cancel", onPress: () => resolve(false) },
      {
        text: i18n.t("credit.payments.unreadDebt.pay", { amount: formatCurrency(amount) }),
        onPress: () => resolve(true),
      },
    ]);
  });

/** The charge may have been made: to offer it once more could take the money twice. */
export const tellUnknownCharge = () =>
  alert(i18n.t("credit.payments.unknownOutcome.title"), i18n.t("credit.payments.unknownOutcome.message"), [
    { text: "OK", onPress: closeCharge },
  ]);

/** For a start after the app, or the page, was closed in the middle of a payment. */
export async function tellOpenCharge() {
  do {
    await whenInFront();
    await inOnePage(OPEN_CHARGE, async () => {}); // a page that still charges tells the end itself
  } while (AppState.currentState === "background");
  const customer = signedInCustomer();
  if (!customer || haveTold) return;
  const isOpen = customer === getAsyncStorageItem(OPEN_CHARGE);
  if (!isOpen && customer !== getAsyncStorageItem(BEGUN_PAYMENT)) return;
  keepTelling();
  if (isOpen) tellUnknownCharge();
  else tellNotCharged();
}
