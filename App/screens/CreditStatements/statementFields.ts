import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import type { useCreditCardDetails } from "@domain/credit/useCreditCardDetails";
import { AppConstants } from "@lib/AppConstants";
import { formatCurrency } from "@lib/pure/amounts/formatCurrency";
import { format, isValid, parse } from "date-fns";

type CardDetails = ReturnType<typeof useCreditCardDetails>["cardDetails"];

const MOST_MONTHS = 23;

/** The months that have a statement, by name. `statements` are written "MM-yyyy". */
export function getMonthesList(statements?: readonly string[] | null) {
  return (statements ?? []).slice(0, MOST_MONTHS).flatMap((value) => {
    const month = parse(value, "MM-yyyy", 0);
    if (!isValid(month)) return [];
    const name = format(month, AppConstants.DATE_FORMATS.LARGE_MONTH_YEAR);
    return [{ value, label: name.charAt(0).toUpperCase() + name.slice(1) }];
  });
}

/** An amount that isn't known has no figure: 0 would say that nothing is owed. */
const row = (label: string, amount?: string | null) => ({ label, amount: formatCurrency(amount ?? "") });

/** What the statements screen shows. The labels are keys of texts. */
export const mapFields = (details: CardDetails, card: MarvosaCard) => ({
  paymentDueDate: card.paymentDate,
  balanceDetails: [
    row("credit.statements.totalAmountDue", card.totalBalance), // the details may come later, or not
    row("credit.statements.principalBalance", details.principalBalance),
    row("credit.statements.insuranceBalance", details.insuranceBalance),
    row("credit.statements.promoBalance", details.promoBalance),
    row("credit.statements.reimbursementSummary", card.reimbursementAmount),
  ],
  paymentDetails: [
    row("credit.statements.minimumPayment", card.minimumPayment),
    row("credit.statements.minimumPaymentMSI", card.minimumPaymentWithMsi),
    row("credit.paymentsDetail.totalAmount", card.totalBalance),
    row("credit.statements.noInterestBalance", card.noInterestPaymentAmount),
  ],
  datePicker: getMonthesList(details.statements),
});

export type StatementRow = ReturnType<typeof row>;
