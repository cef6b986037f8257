/*
 * Draws a text link, underlined by a border, with an optional icon before it. The icon stands
 * outside the Pressable, so it isn't part of the touch area. className styles the whole row, while
 * touchableClassName and textClassName style the link and its text.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import type { RenderIcon } from "../Icon/RenderIcon";
import { Pressable } from "../Pressable/Pressable";
import { Text } from "../Text/Text";

type TouchableOpacityUnderlineProps = {
  title?: string;
  onPress?: () => void;
  disabled?: boolean;
  isBoldText?: boolean;
  leftIcon?: RenderIcon;
  className?: ClassInput;
  touchableClassName?: ClassInput;
  textClassName?: ClassInput;
  testID?: string;
  titleTestID?: string;
  numberOfLines?: number;
  /** Where several have the same title. It begins with that. */
  "aria-label"?: string;
  "aria-expanded"?: boolean;
};

/**
 * Handed to leftIcon, which draws the icon itself.
 */
const iconStyle = { color: "#181818", fontSize: 12, lineHeight: 16 };

export function TouchableOpacityUnderline({
  title,
  onPress,
  disabled = false,
  isBoldText = false,
  leftIcon,
  className,
  touchableClassName,
  textClassName,
  testID,
  titleTestID,
  numberOfLines,
  ...spoken
}: TouchableOpacityUnderlineProps) {
  // What is left in `spoken`, the aria props, goes on the Pressable before disabled, onPress and
  // style, so it can't replace them. The wrapped onPress keeps the press event from the caller,
  // and without a handler a press does nothing.
  return (
    <View style={tailwind.style("flex-row items-center justify-start", className)}>
      {leftIcon && <View style={tailwind`mr-2`}>{leftIcon(iconStyle)}</View>}
      <Pressable
        {...testProperties(testID)}
        {...spoken}
        disabled={disabled}
        onPress={() => onPress?.()}
        style={tailwind.style("shrink border-b border-black", touchableClassName)}
      >
        <Text
          fontWeight={isBoldText ? "medium" : "regular"}
          className={["text-xs", textClassName]}
          numberOfLines={numberOfLines}
          {...testProperties(titleTestID)}
        >
          {title}
        </Text>
      </Pressable>
    </View>
  );
}
