import { tailwind } from "@lib/pure/tailwind";
import { MovingView, repeat, useReducedMotion } from "@platform/motion";
import type { PropsWithChildren } from "react";
import { View } from "react-native";

const pulse = repeat(
  { transform: "scale(1)" },
  { transform: "scale(1.05)" },
  { duration: "500ms", easing: "ease-in-out", alternates: true },
);

/** A message in the middle of the place it is given, gently pulsing. */
export function ScreenMessage({ children }: PropsWithChildren) {
  const calm = useReducedMotion();
  return (
    <View style={tailwind`w-full flex-1 items-center justify-center`}>
      <MovingView style={!calm && pulse}>{children}</MovingView>
    </View>
  );
}
