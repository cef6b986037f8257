/*
 * Turns the ISO dates of a card's details into text for the screens and copies the other fields as
 * they are. A date that can't be read becomes an empty text.
 */
import { AppConstants } from "@lib/AppConstants";
import { format, isValid, parseISO } from "date-fns";
import type { GetMarvosaCardDetailsQuery } from "../graphql/operations.generated";

const { FULL_MONTH_YEAR, MONTH_DATE, MONTH_DATE_YEAR } = AppConstants.DATE_FORMATS;

type DetailsAnswer = NonNullable<GetMarvosaCardDetailsQuery["getMarvosaCardDetails"]>;
type CardDetails = NonNullable<DetailsAnswer["cardDetails"]>;

/** The details of a card as the screens show them, with its dates written out; empty without an answer. */
export function patchCreditCardObj(details: CardDetails | null | undefined): Partial<CardDetails> {
  if (!details) return {};
  // The spaces matter: "2027-01-05 - 2027-02-04" splits into two dates, while the hyphens inside
  // each stay.
  const [from, to] = details.previousBillingDate?.split(" - ") ?? [];
  // If either end is unreadable, the whole period is left empty, never half of it.
  const period = [write(from, MONTH_DATE), write(to, MONTH_DATE_YEAR)];
  return {
    ...details,
    expiringPointsDate: write(details.expiringPointsDate, FULL_MONTH_YEAR),
    previousBillingDate: period.every(Boolean) ? period.join(" - ") : "",
  };
}

function write(day: string | null | undefined, pattern: string) {
  const date = parseISO(day ?? "");
  // format throws on an invalid date, which is also what an empty text gives.
  return isValid(date) ? format(date, pattern) : "";
}
