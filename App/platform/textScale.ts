/*
 * Gives components the system's font scale and redraws them when it changes.
 */
import { Platform, useWindowDimensions } from "react-native";
import type { LimitText, UseTextScale } from "./textScale.types";

export const useTextScale: UseTextScale = () => useWindowDimensions().fontScale;

export const usePageScale: UseTextScale = () => {
  const scale = useTextScale();
  return Platform.OS === "android" ? 1 : scale; // its web views enlarge pages by themselves
};

/**
 * React Native applies `maxFontSizeMultiplier` itself, so no style is needed.
 */
export const limitText: LimitText = () => undefined;
