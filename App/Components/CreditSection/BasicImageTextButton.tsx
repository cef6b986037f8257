/*
 * Draws a pressable tile with an icon, an optional caption and an optional red dot in its top
 * right corner. It keeps no state: what varies comes in through props, and a press goes to the
 * owner's handler, if there is one.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import type { IconComponent } from "@themes/Icons";
import { type StyleProp, type TextStyle, TouchableOpacity, View, type ViewStyle } from "react-native";
import type { ClassInput } from "twrnc";
import { Text } from "../DesignSystem/Text/Text";

type BasicImageTextButtonProps = {
  onPress?: () => void;
  disabled?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  icon: IconComponent;
  iconStyle?: ClassInput;
  /**
   * Goes to width and height alike, so the icon's box is square.
   */
  iconSize?: number;
  /**
   * Also the accessibility label. Undefined or an empty string draws no caption.
   */
  textButton?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Draws the eye to something new. */
  isRedDot?: boolean;
  testId?: string;
};

/** A tile with an icon over its caption. */
export function BasicImageTextButton({
  onPress,
  disabled,
  buttonStyle,
  icon: Icon,
  iconStyle,
  iconSize,
  textButton,
  textStyle,
  isRedDot = false,
  testId,
}: BasicImageTextButtonProps) {
  // The test properties are spread after role and label, so a key they share takes the later
  // value.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={textButton}
      {...testProperties(testId, true)}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[tailwind`items-center justify-center gap-3 px-1 py-3`, buttonStyle]}
    >
      <Icon width={iconSize} height={iconSize} style={tailwind.style(iconStyle)} />
      {!!textButton && (
        <Text className="text-center text-xs" style={textStyle}>
          {textButton}
        </Text>
      )}
      {isRedDot && <View style={tailwind`absolute right-[5px] top-[5px] h-2.5 w-2.5 rounded-full bg-red`} />}
    </TouchableOpacity>
  );
}
