/*
 * Draws a count over the corner of an icon, with a ring behind it that grows and fades. The whole
 * badge ignores presses, so they reach what lies below. Text scaling is capped at 1.2 because the
 * badge has a fixed height.
 */
import { MovingView, repeat, useReducedMotion } from "@platform/motion";
import { Colors } from "@themes";
import { StyleSheet, View } from "react-native";
import { Text } from "../Text/Text";

/**
 * The ring grows from nothing to full size while it fades from 0.6 to invisible, so no edge is
 * seen when it starts over.
 */
const spreading = repeat(
  { opacity: 0.6, transform: "scale(0)" },
  { opacity: 0, transform: "scale(1)" },
  { delay: "1000ms", duration: "1000ms" },
);

/** A count with a ring that spreads from it once a second. */
export default function PulseBadge({ value }: { value: number | string }) {
  // With reduced motion the animation is left out and the ring keeps its opacity of 0: only the
  // count shows.
  const calm = useReducedMotion();
  return (
    <View pointerEvents="none" style={styles.overIcon}>
      <View style={styles.badge}>
        <Text fontWeight="medium" maxFontSizeMultiplier={1.2} className="text-[11px] leading-[14px]">
          {value}
        </Text>
      </View>
      <MovingView style={[styles.ring, !calm && spreading]} />
    </View>
  );
}

/**
 * One digit gives a circle, 18 wide with a radius of 9; a longer count grows to the left, as the
 * right edge is fixed. At that smallest width badge and ring share a centre 3 inside the icon's
 * right edge: 9 - 6 and 15 - 12.
 */
const styles = StyleSheet.create({
  overIcon: { zIndex: 9 },
  badge: {
    position: "absolute",
    top: -4,
    right: -6,
    zIndex: 9,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.accent,
  },
  ring: {
    opacity: 0, // until it spreads
    position: "absolute",
    top: -11,
    right: -12,
    width: 30,
    height: 30,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: Colors.black,
    backgroundColor: Colors.accent,
  },
});
