import { tailwind } from "@lib/tailwind";
import { type PropsWithChildren, useEffect } from "react";
import { View } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";

/** A message in the middle of the place it is given, gently pulsing. */
export function ScreenMessage({ children }: PropsWithChildren) {
  const scale = useSharedValue(1);
  const calm = useReducedMotion();

  useEffect(() => {
    if (calm) return;
    scale.value = withRepeat(
      withTiming(1.05, { duration: 500, easing: Easing.inOut(Easing.ease) }),
      -1,
      true,
    );
  }, [calm, scale]);

  const pulse = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));

  return (
    <View style={tailwind`w-full flex-1 items-center justify-center`}>
      <Animated.View style={pulse}>{children}</Animated.View>
    </View>
  );
}
