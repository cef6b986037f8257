import { useOwnValue } from "@hooks/useOwnValue";
import { tailwind } from "@lib/tailwind";
import { View } from "react-native";
import { Icon } from "../Icon/Icon";
import { Text } from "../Text/Text";
import { type SelectionProps, SelectionRow } from "./SelectionRow";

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
        <View style={tailwind`flex-row`}>
          <Text className="shrink text-sm">{label}</Text>
          {required && <Icon iconName="RequiredDot" className="ml-0.5 text-accent" />}
        </View>
      )}
    </SelectionRow>
  );
}
