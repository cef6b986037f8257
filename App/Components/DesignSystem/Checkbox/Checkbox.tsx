/*
 * A checkbox that keeps its own value and is drawn by the shared selection row. A press flips that
 * value and tells the parent, which need not pass it back for the mark to change.
 */
import { useOwnValue } from "@hooks/useOwnValue";
import { Icon } from "../Icon/Icon";
import { Text } from "../Text/Text";
import { RequiredMark } from "./RequiredMark";
import { type SelectionProps, SelectionRow } from "./SelectionRow";

type CheckboxProps = SelectionProps & { checked?: boolean; onValueChange?: (checked: boolean) => void };

export function Checkbox({ checked = false, onValueChange, label, required, ...row }: CheckboxProps) {
  const [isChecked, setIsChecked] = useOwnValue(checked);
  // Within one render isChecked is still the value from before the press, so both lines negate it:
  // from false, true is kept and true is reported.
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
          {required && <RequiredMark />}
        </Text>
      )}
    </SelectionRow>
  );
}
