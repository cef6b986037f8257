/*
 * Wraps the native inline picker for day and time together, and passes on just the chosen date,
 * without the event.
 */
import DateTimePicker from "@react-native-community/datetimepicker";
import type { DateTimeFieldProps } from "./DateTimeDialog.types";

export const DateTimeField = ({ date, timeZone, onChange }: DateTimeFieldProps) => (
  <DateTimePicker
    mode="datetime"
    display="inline"
    value={date}
    timeZoneName={timeZone}
    onValueChange={(_event, chosen) => onChange(chosen)}
  />
);
