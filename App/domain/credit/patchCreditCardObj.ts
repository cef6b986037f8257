import { AppConstants } from "@lib/AppConstants";
import type { GetMarvosaCardDetailsQuery } from "../graphql/operations.generated";
import { writeDay } from "./writeDay";

const { FULL_MONTH_YEAR, MONTH_DATE, MONTH_DATE_YEAR } = AppConstants.DATE_FORMATS;

type DetailsAnswer = NonNullable<GetMarvosaCardDetailsQuery["getMarvosaCardDetails"]>;
type CardDetails = NonNullable<DetailsAnswer["cardDetails"]>;

/** The details of a card as the screens show them, with its dates written out; empty without an answer. */
export function patchCreditCardObj(details: CardDetails | null | undefined): Partial<CardDetails> {
  if (!details) return {};
  const [from, to] = details.previousBillingDate?.split(" - ") ?? [];
  const period = [writeDay(from, MONTH_DATE), writeDay(to, MONTH_DATE_YEAR)];
  return {
    ...details,
    expiringPointsDate: writeDay(details.expiringPointsDate, FULL_MONTH_YEAR),
    previousBillingDate: period.every(Boolean) ? period.join(" - ") : "",
  };
}
