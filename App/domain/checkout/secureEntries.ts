import { noop } from "@lib/pure/noop";
import { openSecureStore } from "@platform/secureStore";
import { ownSecrets } from "@storage/ownSecrets";

/** What the checkout keeps between its steps, in the default compartment of the secure store. */
export const SecureEntries = {
  token: "sfcc-token",
  orderNumber: "order-number",
  customerPaymentInstrumentId: "customer_payment_instrument_id",
  guestCreditCard: "guest_credit_card",
  paypalToken: "paypal-token",
  paypalOrderId: "paypal-order-id",
} as const;

const entries = ownSecrets(openSecureStore(), Object.values(SecureEntries));

/** A failing key store counts as an empty one: the server then decides. */
export const readSecureEntry = (key: string) => entries.get(key).catch(() => undefined);

export function writeSecureEntry(key: string, value: string) {
  entries.set(key, value).catch(noop);
}

export const removeSecureEntry = (key: string) => entries.remove(key).catch(noop);
