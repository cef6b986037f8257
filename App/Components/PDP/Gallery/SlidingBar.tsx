import { useLayout } from "@hooks/useLayout";
import { tailwind } from "@lib/pure/tailwind";
import { type StyleProp, View, type ViewStyle } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from "react-native-reanimated";

type SlidingBarProps = {
  /** The page in view. */
  scrollX: SharedValue<number>;
  /** How many pages there are. */
  size: number;
  style?: StyleProp<ViewStyle>;
};

/** Shows the place of a page among all by a line as long as its share. */
export function SlidingBar({ scrollX, size, style }: SlidingBarProps) {
  const { width, onLayout } = useLayout();
  const segment = width / size;
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(scrollX.get() * segment) }],
  }));
  return (
    <View style={[tailwind`h-1`, style]} onLayout={onLayout}>
      <Animated.View style={[tailwind`h-1 bg-onBackground`, { width: segment }, slide]} />
    </View>
  );
}
