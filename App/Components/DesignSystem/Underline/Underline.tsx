/*
 * Underlines text with a border. With onPress, padding widens the touch area above and below, and
 * an equal negative margin keeps the line in place.
 */
import { tailwind } from "@lib/pure/tailwind";
import type { ReactNode } from "react";
import { View } from "react-native";
import { Text, type TextProps } from "../Text/Text";

type UnderlineProps = { children?: ReactNode; onPress?: TextProps["onPress"] };

export const Underline = ({ children, onPress }: UnderlineProps) => (
  <View style={tailwind`border-b`}>
    <Text className={["leading-3", onPress && "-my-4 py-4"]} onPress={onPress}>
      {children}
    </Text>
  </View>
);
