import { Colors, Fonts } from "@themes";
import { useEffect } from "react";
import { StyleSheet, Text, View } from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from "react-native-reanimated";

const SECOND = 1000;

/** A count with a ring that spreads from it once a second. */
export default function PulseBadge({ value }: { value: number | string }) {
  const progress = useSharedValue(0);
  const ring = useAnimatedStyle(() => ({
    opacity: 0.6 * (1 - progress.get()),
    transform: [{ scale: progress.get() }],
  }));

  useEffect(() => {
    const run = withTiming(1, { duration: SECOND, easing: Easing.linear });
    progress.set(withDelay(SECOND, withRepeat(run, -1)));
    return () => cancelAnimation(progress);
  }, [progress]);

  return (
    <View pointerEvents="none" style={styles.overIcon}>
      <View style={styles.badge}>
        <Text style={styles.value} maxFontSizeMultiplier={1.2}>
          {value}
        </Text>
      </View>
      <Animated.View style={[styles.ring, ring]} />
    </View>
  );
}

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
  value: { fontFamily: Fonts.type.gothamMedium, fontSize: 11, color: Colors.black },
  ring: {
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
