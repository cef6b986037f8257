import i18n from "@locales/i18n";
import { alert } from "@platform/alert";
import { AsyncStorageKeys, getAsyncStorageItem, removeAsyncStorageItem, setAsyncStorageItem } from "@storage";
import { AppState } from "react-native";
import { signedInCustomer } from "../clients/asker";

/** Whose charge was sent and hasn't been told the end of. On the device, since a phone may end the app meanwhile. */
const OPEN_CHARGE = AsyncStorageKeys.openCharge;

export const openCharge = () => setAsyncStorageItem(OPEN_CHARGE, signedInCustomer() ?? "");

/** Its end is on the screen, which nobody sees before they are back in the app. */
export function closeCharge() {
  if (AppState.currentState !== "background") return removeAsyncStorageItem(OPEN_CHARGE);
  const subscription = AppState.addEventListener("change", (state) => {
    if (state !== "active") return;
    subscription.remove();
    removeAsyncStorageItem(OPEN_CHARGE);
  });
}

/** The charge may have been made: to offer it once more could take the money twice. */
export const tellUnknownCharge = () =>
  alert(i18n.t("credit.payments.unknownOutcome.title"), i18n.t("credit.payments.unknownOutcome.message"), [
    { text: "OK", onPress: closeCharge },
  ]);

/** For a start after the app, or the page, was closed in the middle of a charge. */
export function tellOpenCharge() {
  const customer = signedInCustomer();
  if (customer && customer === getAsyncStorageItem(OPEN_CHARGE)) tellUnknownCharge();
}
