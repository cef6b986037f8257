import { Metrics } from "@themes/Metrics";
import { Platform, TouchableOpacity, type TouchableOpacityProps, View } from "react-native";

/** On phones the toolkit drops the `role` of what dims, but not its `accessibilityRole`. */
export type PressableProps = Omit<TouchableOpacityProps, "role">;

/** A small control: it answers to presses beside its drawing too. With an `activeOpacity` of 1 it doesn't dim. */
export const Pressable = ({ hitSlop = Metrics.hitSlop, children, ...props }: PressableProps) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={hitSlop} {...props}>
    {Platform.OS === "web" && <View style={around(hitSlop)} />}
    {children}
  </TouchableOpacity>
);

/** Browsers know no `hitSlop`: an element of that size stands in for it. */
function around(hitSlop: PressableProps["hitSlop"]) {
  if (typeof hitSlop === "number") return { position: "absolute", inset: -hitSlop } as const;
  const { top = 0, right = 0, bottom = 0, left = 0 } = hitSlop ?? {};
  return { position: "absolute", top: -top, right: -right, bottom: -bottom, left: -left } as const;
}
