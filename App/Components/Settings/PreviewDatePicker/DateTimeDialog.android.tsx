import { DateTimePickerAndroid } from "@react-native-community/datetimepicker";
import { useEffect, useEffectEvent } from "react";
import type { DateTimeDialogProps } from "./DateTimeDialog.types";

/** The system asks for the day first, then for the time. */
export function DateTimeDialog({ date, timeZone, onConfirm, onCancel }: DateTimeDialogProps) {
  "use no memo"; // the first question asks the second
  const ask = useEffectEvent((mode: "date" | "time" = "date", value = date) =>
    DateTimePickerAndroid.open({
      mode,
      value,
      timeZoneName: timeZone,
      onValueChange: (_event, chosen) => (mode === "date" ? ask("time", chosen) : onConfirm(chosen)),
      onDismiss: onCancel,
    }),
  );

  useEffect(() => ask(), []);

  return null;
}
