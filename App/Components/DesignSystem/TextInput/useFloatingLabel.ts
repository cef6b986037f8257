/*
 * Moves one shared value between 0 and 1 within 300 ms whenever `isLifted` changes, and derives
 * the label's place and size from it, so both stay in step.
 */
import { useEffect } from "react";
import { interpolate, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

/** From the size and place of the text (0) to a small line above it (1). */
export function useFloatingLabel(isLifted: boolean, textScale: number) {
  // Starts at 0 even for a field with text, so its label rises once after mounting.
  const labelAnimation = useSharedValue(0);

  useEffect(() => {
    labelAnimation.value = withTiming(isLifted ? 1 : 0, { duration: 300 });
  }, [isLifted, labelAnimation]);

  // At a text scale of 1.5 the lifted label stands 30 higher.
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: -20 * textScale * labelAnimation.value }],
  }));
  // Halfway up, at 0.5, the font size is 12 and the line height 17.
  const size = useAnimatedStyle(() => ({
    fontSize: interpolate(labelAnimation.value, [0, 1], [14, 10]),
    lineHeight: interpolate(labelAnimation.value, [0, 1], [22, 12]),
  }));
  return { place, size };
}
