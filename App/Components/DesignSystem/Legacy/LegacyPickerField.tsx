import type { StyleProp, ViewStyle } from "react-native";
import { TouchableOpacity, View } from "react-native";
import { errorOf, LegacyInput, type LegacyInputProps, textOf } from "./LegacyInput";

type LegacyPickerFieldProps = Omit<LegacyInputProps, "style"> & {
  /** Shows what there is to choose. */
  onPress?: () => void;
  /** Of the button around the field and its label. */
  style?: StyleProp<ViewStyle>;
};

/** A field of an older form whose text is chosen, not typed: a press anywhere on it, its label included, calls `onPress`. */
export function LegacyPickerField({ onPress, style, ...field }: LegacyPickerFieldProps) {
  const { formProps, name, value = textOf(formProps, name) } = field;
  const title = field.label || field.placeholder;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={[title, value || errorOf(formProps, name)].filter(Boolean).join(": ")}
      activeOpacity={0.5}
      onPress={onPress}
      style={style}
    >
      <View aria-hidden pointerEvents="none">
        <LegacyInput {...field} editable={false} tabIndex={-1} />
      </View>
    </TouchableOpacity>
  );
}
