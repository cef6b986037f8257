import type { DebitCardSelection } from "@domain/credit/payment.types";
import { getCreditPaymentCardIconByBrand, getCreditPaymentCardIconByNumber, smallBrand } from "./cardIcons";

/** The brand of the card that pays, as far as it is known. */
export function DebitCardIcon({ debitCard }: { debitCard: DebitCardSelection }) {
  const { savedDebitCard, newDebitCard } = debitCard;
  if (savedDebitCard?.cardBrand) return getCreditPaymentCardIconByBrand(savedDebitCard.cardBrand, smallBrand);
  if (newDebitCard?.cardNumber)
    return getCreditPaymentCardIconByNumber(newDebitCard.cardNumber[0], smallBrand);
  return null;
}
