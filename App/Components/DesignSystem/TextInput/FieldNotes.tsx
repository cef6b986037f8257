import { platformOS } from "@lib/utils/platformOS";
import { useEffect } from "react";
import { AccessibilityInfo } from "react-native";
import { Text } from "../Text/Text";

type Props = {
  ids: { error: string; helper: string };
  error?: string;
  helperText?: string;
  disabled: boolean;
};

/** The lines under a field: what is wrong, then what helps. */
export function FieldNotes({ ids, error, helperText, disabled }: Props) {
  useEffect(() => {
    // The other platforms announce an alert by themselves.
    if (error && platformOS.isIOS) AccessibilityInfo.announceForAccessibility(error);
  }, [error]);

  return (
    <>
      {!!error && (
        <Text id={ids.error} role="alert" aria-live="polite" className="mt-3 text-xs text-service-error">
          {error}
        </Text>
      )}
      {!!helperText && (
        <Text
          id={ids.helper}
          className={["text-xs", error ? "mt-1" : "mt-3", disabled ? "text-disabled-text" : "text-gray15"]}
        >
          {helperText}
        </Text>
      )}
    </>
  );
}
