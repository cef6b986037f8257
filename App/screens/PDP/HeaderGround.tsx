import { floatsOverProduct } from "@components/Headers";
import { useHeaderHeight } from "@react-navigation/elements";
import { StyleSheet } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from "react-native-reanimated";

/**
 * White below the header once the page has moved under it. It belongs to the page: for a background that a screen gives
 * its header, the navigator would draw all headers and frames of the stack anew.
 */
export function HeaderGround({ isShown }: { isShown: SharedValue<boolean> }) {
  const height = useHeaderHeight();
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(isShown.get() ? 1 : 0, { duration: 150 }) }));
  return floatsOverProduct && <Animated.View style={[styles.ground, { height }, fade]} />;
}

const styles = StyleSheet.create({
  ground: { position: "absolute", top: 0, left: 0, right: 0, backgroundColor: "white" },
});
