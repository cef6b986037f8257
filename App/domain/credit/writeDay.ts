import { format, isValid, parseISO } from "date-fns";

/** A day of the card system, "2030-07-31", by a pattern; an empty text for what isn't a day. */
export function writeDay(day: string | null | undefined, pattern: string) {
  const date = parseISO(day ?? "");
  return isValid(date) ? format(date, pattern) : "";
}
