import { endOfDay, isPast, parseISO } from "date-fns";
import { writeDay } from "./writeDay";

type Day = string | null | undefined;

/** How the card's screens read and write dates. */
export const formatDate = {
  /** A day counts to its end, where the holder is. */
  isDateExpired: (date: Day) => isPast(endOfDay(parseISO(date ?? ""))),

  /** "July 31, 2030" */
  getExpirationDate: (date: Day) => writeDay(date, "MMMM dd, yyyy") || undefined,

  /** A card's expiry as card systems take it: "07" and "2027" give "0727". */
  formatDateWithMonthYear: (month: string, year: string) => `${month}${year.slice(-2)}`,
};
