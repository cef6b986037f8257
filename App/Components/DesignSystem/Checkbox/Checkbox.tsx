import { useOwnValue } from "@hooks/useOwnValue";
import { View } from "react-native";
import { Icon } from "../Icon/Icon";
import { Text } from "../Text/Text";
import { type SelectionProps, SelectionRow } from "./SelectionRow";

/** The dot stands where the words end, at their height. */
const raised = { marginLeft: 2, transform: [{ translateY: -6 }] };

type CheckboxProps = SelectionProps & { checked?: boolean; onValueChange?: (checked: boolean) => void };

export function Checkbox({ checked = false, onValueChange, label, required, ...row }: CheckboxProps) {
  const [isChecked, setIsChecked] = useOwnValue(checked);
  const toggle = () => {
    setIsChecked(!isChecked);
    onValueChange?.(!isChecked);
  };
  return (
    <SelectionRow
      {...row}
      role="checkbox"
      checked={isChecked}
      onPress={toggle}
      mark={
        <Icon
          iconName="CheckMark"
          className="h-4 w-4 text-white"
          testID={row.testID && `${row.testID}-check-icon`}
        />
      }
    >
      {typeof label === "function" ? (
        label()
      ) : (
        <Text className="text-sm">
          {label}
          {required && (
            <View style={raised}>
              <Icon iconName="RequiredDot" className="text-accent" />
            </View>
          )}
        </Text>
      )}
    </SelectionRow>
  );
}
