import { Colors, Fonts } from "@themes";
import { StyleSheet, Text, View } from "react-native";
import Animated from "react-native-reanimated";

/** Described once, so that no frame of it keeps the script busy: it runs as long as something is in the bag. */
const spreading = {
  animationName: {
    from: { opacity: 0.6, transform: [{ scale: 0 }] },
    to: { opacity: 0, transform: [{ scale: 1 }] },
  },
  animationDelay: "1s",
  animationDuration: "1s",
  animationTimingFunction: "linear",
  animationIterationCount: "infinite",
} as const;

/** A count with a ring that spreads from it once a second. */
export default function PulseBadge({ value }: { value: number | string }) {
  return (
    <View pointerEvents="none" style={styles.overIcon}>
      <View style={styles.badge}>
        <Text style={styles.value} maxFontSizeMultiplier={1.2}>
          {value}
        </Text>
      </View>
      <Animated.View style={[styles.ring, spreading]} />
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
