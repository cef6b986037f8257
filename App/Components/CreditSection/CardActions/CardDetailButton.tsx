/*
 * Draws a round icon button with its name below, and leaves state and press handling to its owner.
 * The name is also the accessibility label.
 */
import { tailwind } from "@lib/pure/tailwind";
import type { ReactNode } from "react";
import {
  type StyleProp,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from "react-native";
import type { ClassInput } from "twrnc";
import { Text } from "../../DesignSystem/Text/Text";

/**
 * Picking just these three keeps an owner from replacing the role or the label through the spread.
 */
type CardDetailButtonProps = Pick<TouchableOpacityProps, "onPress" | "disabled" | "testID"> & {
  icon: ReactNode;
  text: string;
  textClassName?: ClassInput;
  /** Of the disc. */
  className?: ClassInput;
  /**
   * For the whole button, such as its share of a row. containerStyle comes later and wins where
   * both set the same property.
   */
  containerClassName?: ClassInput;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Something to do with a card: an icon on a disc, and its name below. */
export const CardDetailButton = ({
  icon,
  text,
  textClassName,
  className,
  containerClassName,
  containerStyle,
  ...touch
}: CardDetailButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={text}
    {...touch}
    style={[tailwind.style("items-center", containerClassName), containerStyle]}
  >
    <View
      style={tailwind.style("h-14 w-14 items-center justify-center rounded-full bg-background", className)}
    >
      {icon}
    </View>
    <Text className={["mt-2 text-center text-xs", textClassName]}>{text}</Text>
  </TouchableOpacity>
);
