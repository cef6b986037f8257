/*
 * Describes movements as CSS-like styles that Reanimated plays on its own `Animated.View`, so
 * `repeat` and `slide` have an effect only on a `MovingView`.
 */
import Animated, { useReducedMotion as useSystemsChoice } from "react-native-reanimated";
import type { MovingViewComponent, Repeat, Slide, UseReducedMotion } from "./motion.types";

export const MovingView: MovingViewComponent = Animated.View;

/**
 * The cast lets through animation properties that `ViewStyle` doesn't list.
 */
export const repeat: Repeat = (from, to, { duration, delay, easing = "linear", alternates }) =>
  ({
    animationName: { from, to },
    animationDuration: duration,
    animationDelay: delay,
    animationTimingFunction: easing,
    animationDirection: alternates ? "alternate" : "normal",
    animationIterationCount: "infinite",
  }) as object;

/**
 * Only the transform glides; a change of opacity, say, shows at once.
 */
export const slide: Slide = (duration) =>
  ({ transitionProperty: "transform", transitionDuration: duration }) as object;

export const useReducedMotion: UseReducedMotion = useSystemsChoice;
