import { tailwind } from "@lib/pure/tailwind";
import { useReanimatedKeyboardAnimation } from "@platform/keyboard";
import { StyleSheet, type ViewProps } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { ClassInput } from "twrnc";

type Props = ViewProps & {
  className?: ClassInput;
  /** Rests above the bottom's unsafe area while the keyboard is hidden. */
  useSafeArea?: boolean;
};

/** A bar at the bottom of the screen that rides on the keyboard. */
export function KeyboardAwareFloatingBottomView({ className, style, useSafeArea = true, ...props }: Props) {
  const { bottom } = useSafeAreaInsets();
  const inset = useSafeArea ? bottom : 0;
  // Up is negative here.
  const { height, progress } = useReanimatedKeyboardAnimation();
  const position = useAnimatedStyle(() => ({ bottom: inset * (1 - progress.get()) - height.get() }));
  // An animated value would win over the caller's, whatever their order.
  const isPlaced = StyleSheet.flatten(style)?.bottom !== undefined;

  return (
    <Animated.View
      {...props}
      style={[tailwind.style("absolute left-0 right-0", className), !isPlaced && position, style]}
    />
  );
}
