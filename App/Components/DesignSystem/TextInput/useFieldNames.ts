import { platformOS } from "@lib/utils/platformOS";
import { useId } from "react";

type Field = { label?: string; helperText?: string; error?: string; disabled: boolean; required?: boolean };

/** Ties the texts around an input to it: its name, its notes, its state. */
export function useFieldNames({ label, helperText, error, disabled, required }: Field) {
  const id = useId();
  const ids = { label: `${id}label`, error: `${id}error`, helper: `${id}helper` };
  const notes = [error && ids.error, helperText && ids.helper].filter(Boolean);
  return {
    ids,
    inputNames: {
      "aria-labelledby": label ? ids.label : undefined,
      // Only iOS finds no label by its id. On Android a name of its own would be read in place of the text.
      accessibilityLabel: platformOS.isIOS ? label : undefined,
      accessibilityHint: helperText,
      "aria-disabled": disabled,
      "aria-required": required,
      "aria-invalid": !!error,
      "aria-describedby": notes.join(" ") || undefined,
    },
  };
}
