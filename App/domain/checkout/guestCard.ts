import { parseStored } from "@storage/storedObject";
import { readSecureEntry, removeSecureEntry, SecureEntries, writeSecureEntry } from "./secureEntries";

/** As it was typed: the month is an English name. */
export type GuestCard = {
  cardHolderName?: string;
  cardNumber?: string;
  expMonth?: string;
  expYear?: string | number;
};

/** A guest's order is paid with the card once more. The security code is asked for again, never kept. */
export function keepGuestCard({ cardHolderName, cardNumber, expMonth, expYear }: GuestCard) {
  const card = { cardHolderName, cardNumber, expMonth, expYear };
  writeSecureEntry(SecureEntries.guestCreditCard, JSON.stringify(card));
}

export const keptGuestCard = async () =>
  parseStored<GuestCard>(await readSecureEntry(SecureEntries.guestCreditCard)) ?? {};

export const forgetGuestCard = () => removeSecureEntry(SecureEntries.guestCreditCard);
