import type { DebitCardSelection } from "@domain/storeCard/payment.types";
import { getCreditPaymentCardIconByBrand, getCreditPaymentCardIconByNumber } from "./cardIcons";

const size = { width: 32, height: 20 };

/** The brand of the card that pays, as far as it is known. */
export function DebitCardIcon({ debitCard }: { debitCard: DebitCardSelection }) {
  const { savedDebitCard, newDebitCard } = debitCard;
  if (savedDebitCard?.cardBrand) return getCreditPaymentCardIconByBrand(savedDebitCard.cardBrand, size);
  if (newDebitCard?.cardNumber) return getCreditPaymentCardIconByNumber(newDebitCard.cardNumber[0], size);
  return null;
}
