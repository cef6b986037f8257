/*
 * Offers the browser's own date and time input: the moment is shifted into the wanted zone to be
 * shown, and shifted back when edited. A cleared field reports nothing.
 */
import { inTimeZone } from "@lib/pure/inTimeZone";
import { format } from "date-fns/format";
import type { DateTimeFieldProps } from "./DateTimeDialog.types";

/** The browser's field knows neither seconds nor time zones. */
export function DateTimeField({ date, timeZone, onChange }: DateTimeFieldProps) {
  const local = inTimeZone(date, timeZone);
  // Typed text is read as device time, so it has to lose the same shift: if local is two hours
  // ahead of date, two hours come off.
  const shift = local.getTime() - date.getTime();
  return (
    <input
      type="datetime-local"
      value={format(local, "yyyy-MM-dd'T'HH:mm")}
      onChange={({ target }) => target.value && onChange(new Date(Date.parse(target.value) - shift))}
      style={{ boxSizing: "border-box", width: "100%", height: 48, fontSize: 16 }}
    />
  );
}
