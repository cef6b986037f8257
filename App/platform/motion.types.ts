import type { ComponentProps, ComponentType } from "react";
import type { ViewProps, ViewStyle } from "react-native";
import type Animated from "react-native-reanimated";

type Milliseconds = `${number}ms`;

/** A view for the styles below. The start draws it: the browser needs no library for it. */
export type MovingViewComponent = ComponentType<
  ViewProps & Pick<ComponentProps<typeof Animated.View>, "layout">
>;

/** A transform is written as in CSS. */
type Look = { opacity?: number; transform?: string };

type Repetition = {
  duration: Milliseconds;
  delay?: Milliseconds;
  easing?: "linear" | "ease-in-out";
  /** Goes back the way it came, instead of starting anew. */
  alternates?: boolean;
};

/**
 * From one look to another, for as long as the view is there. Described once, outside of components, so that no
 * frame of it keeps the script busy.
 */
export type Repeat = (from: Look, to: Look, repetition: Repetition) => ViewStyle;

/** Each change of the view's place takes this long. */
export type Slide = (duration: Milliseconds) => ViewStyle;

/** Whether the person has asked the system for less motion. */
export type UseReducedMotion = () => boolean;
