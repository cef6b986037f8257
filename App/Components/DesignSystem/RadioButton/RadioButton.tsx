/*
 * Fills the shared selection row with a radio's role, a white dot as its mark, and a label that
 * may be text or a function.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { RequiredMark } from "../Checkbox/RequiredMark";
import { type SelectionProps, SelectionRow } from "../Checkbox/SelectionRow";
import { Text } from "../Text/Text";

type RadioButtonProps = SelectionProps & { checked?: boolean; onValueChange: () => void };

/**
 * The caller owns `checked`; a press only calls `onValueChange`, without the event or a new value.
 * `error` stays in `row`, so it reaches both the row and the required mark.
 */
export function RadioButton({ checked = false, onValueChange, label, required, ...row }: RadioButtonProps) {
  return (
    <SelectionRow
      {...row}
      role="radio"
      checked={checked}
      onPress={() => onValueChange()}
      mark={<View style={tailwind`h-2 w-2 rounded-full bg-white`} />}
    >
      <Text className="text-sm">
        {typeof label === "function" ? label() : label}
        {required && <RequiredMark error={row.error} testID={row.testID && `${row.testID}-required-icon`} />}
      </Text>
    </SelectionRow>
  );
}
