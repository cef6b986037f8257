import { tailwind } from "@lib/tailwind";
import { View } from "react-native";
import { type SelectionProps, SelectionRow } from "../Checkbox/SelectionRow";
import { Text } from "../Text/Text";

type RadioButtonProps = SelectionProps & { checked?: boolean; onValueChange: () => void };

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
        {required && "\u2009"}
        {required && (
          <Text
            aria-hidden
            className={["text-sm", row.error ? "text-error" : "text-accent"]}
            testID={row.testID && `${row.testID}-required-icon`}
          >
            ●
          </Text>
        )}
      </Text>
    </SelectionRow>
  );
}
