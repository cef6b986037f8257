/*
 * Describes the same movements for the browser, which plays them by itself on a plain view.
 */
import { StyleSheet, View } from "react-native";
import type { MovingViewComponent, Repeat, Slide, UseReducedMotion } from "./motion.types";

export const MovingView: MovingViewComponent = View;

export const repeat: Repeat = (from, to, { duration, delay = "0ms", easing = "linear", alternates }) => {
  const style = {
    animationKeyframes: { from, to },
    animationDuration: duration,
    animationDelay: delay,
    animationTimingFunction: easing,
    animationDirection: alternates ? "alternate" : "normal",
    animationIterationCount: "infinite",
  };
  // Keyframes need a CSS rule of their own, which an inline style can't hold: `StyleSheet.create`
  // makes it.
  return StyleSheet.create({ style: style as object }).style;
};

export const slide: Slide = (duration) =>
  ({ transitionProperty: "transform", transitionDuration: duration }) as object;

/**
 * Read anew at each call, without listening: a changed setting shows with the next render.
 */
export const useReducedMotion: UseReducedMotion = () =>
  matchMedia("(prefers-reduced-motion: reduce)").matches;
