/*
 * Draws a line of underlined text with an optional icon on either side. Pressing in and out sets
 * one state, which turns the underline and the icons gold while the finger is down; the text keeps
 * its colour.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useState } from "react";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import type { RenderIcon } from "../Icon/RenderIcon";
import { Pressable } from "../Pressable/Pressable";
import { Text } from "../Text/Text";

type LinkProps = {
  title?: string;
  /**
   * Called without the press event.
   */
  onPress?: () => void;
  leftIcon?: RenderIcon;
  rightIcon?: RenderIcon;
  disabled?: boolean;
  size?: "default" | "big";
  containerClassName?: ClassInput;
  testID?: string;
};

/**
 * `before` is the gap after the left icon and `after` the gap ahead of the right one, so a missing
 * icon leaves no space.
 */
const sizes = {
  default: { text: "text-xs", icon: 16, before: "mr-2", after: "ml-2" },
  big: { text: "text-sm", icon: 24, before: "mr-3", after: "ml-3" },
} as const;

function iconColour(disabled: boolean, isHeld: boolean) {
  if (disabled) return "text-disabled-text";
  return isHeld ? "text-gold" : "text-tabLabelSelectedText";
}

export function Link({
  title,
  onPress,
  leftIcon,
  rightIcon,
  disabled = false,
  size = "default",
  containerClassName,
  testID,
}: LinkProps) {
  const { text, icon, before, after } = sizes[size];
  const [isHeld, setIsHeld] = useState(false);
  // A link can be disabled in the middle of a press, so being held is not enough for gold.
  const isLit = isHeld && !disabled;
  // Handed to both icons: an enabled link of default size, while held, gives them gold at 16 by
  // 16.
  const iconStyle = { color: tailwind.color(iconColour(disabled, isLit)), width: icon, height: icon };
  return (
    <Pressable
      {...testProperties(testID)}
      activeOpacity={1}
      disabled={disabled}
      onPressIn={() => setIsHeld(true)}
      onPressOut={() => setIsHeld(false)}
      onPress={() => onPress?.()}
      style={tailwind.style("flex-row items-center self-start", containerClassName)}
    >
      {leftIcon && <View style={tailwind.style(before)}>{leftIcon(iconStyle)}</View>}
      <View style={tailwind.style("shrink border-b", isLit ? "border-gold" : "border-tabLabelSelectedText")}>
        <Text className={[text, disabled ? "text-disabled-text" : "text-tabLabelSelectedText"]}>{title}</Text>
      </View>
      {rightIcon && <View style={tailwind.style(after)}>{rightIcon(iconStyle)}</View>}
    </Pressable>
  );
}
