import type { JSX, PropsWithChildren } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/** Around everything that knows gestures. */
export type GestureRootComponent = (
  props: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>,
) => JSX.Element;
