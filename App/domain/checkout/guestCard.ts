import type { CheckoutPayment } from "@legacyState/checkout";
import { readSecureEntry, removeSecureEntry, SecureEntries, writeSecureEntry } from "./secureEntries";

/** A guest's order is paid with the card once more. The security code is asked for again, never kept. */
export function keepGuestCard({ cardHolderName, cardNumber, expMonth, expYear }: CheckoutPayment) {
  const card = { cardHolderName, cardNumber, expMonth, expYear };
  writeSecureEntry(SecureEntries.guestCreditCard, JSON.stringify(card));
}

export async function keptGuestCard(): Promise<CheckoutPayment> {
  const kept = await readSecureEntry(SecureEntries.guestCreditCard);
  try {
    return JSON.parse(kept ?? "{}");
  } catch {
    return {};
  }
}

export const forgetGuestCard = () => removeSecureEntry(SecureEntries.guestCreditCard);
