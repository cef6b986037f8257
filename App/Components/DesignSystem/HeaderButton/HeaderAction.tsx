/*
 * Wraps any content in a header pressable, inside a row that keeps a margin on its right.
 */
import { tailwind } from "@lib/pure/tailwind";
import type { ReactNode } from "react";
import { type ColorValue, type PressableProps, type StyleProp, View, type ViewStyle } from "react-native";
import { HeaderPressable } from "./HeaderPressable";

export type HeaderActionProps = {
  tintColor?: ColorValue;
  containerStyle?: StyleProp<ViewStyle>;
  onClick?: PressableProps["onPress"];
};

/**
 * The tint is left out: the children bring their own colour.
 */
type Props = Pick<HeaderActionProps, "containerStyle" | "onClick"> & {
  /** What a screen reader says, where no text is drawn. */
  name?: string;
  className?: string;
  children: ReactNode;
};

/**
 * containerStyle comes after the default margin and can override it; className styles the
 * pressable inside, not the row.
 */
export const HeaderAction = ({ containerStyle, onClick, name, className, children }: Props) => (
  <View style={[tailwind`mr-[15px] flex-row`, containerStyle]}>
    <HeaderPressable accessibilityLabel={name} onPress={onClick} style={tailwind.style(className)}>
      {children}
    </HeaderPressable>
  </View>
);
