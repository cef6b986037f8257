/*
 * Animates a clipped box between zero and the measured height of its content, driven by a shared
 * value. The content stays mounted while folded, and is put out of reach through React state that
 * follows the shared value.
 */
import { useLayout } from "@hooks/useLayout";
import { tailwind } from "@lib/pure/tailwind";
import { outOfReach } from "@platform/focus";
import { type ReactNode, useState } from "react";
import { type StyleProp, View, type ViewProps, type ViewStyle } from "react-native";
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

type CollapsableViewProps = Omit<ViewProps, "style"> & {
  collapsed?: SharedValue<boolean>;
  /** Of the movement, in ms. */
  duration?: number;
  /** Style of the content. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Folds its content away and opens it to its own height. */
export function CollapsableView({
  collapsed,
  duration = 300,
  style,
  children,
  ...props
}: CollapsableViewProps) {
  // Measured on an absolutely placed view, so the folded box around it does not press the
  // content's height down to 0.
  const { onLayout, height } = useLayout();
  const [isHidden, setIsHidden] = useState(() => collapsed?.get() ?? false);

  const heightStyle = useAnimatedStyle(() => ({
    height: withTiming(collapsed?.get() ? 0 : height, { duration }),
  }));
  // The reaction runs on the UI thread, while setIsHidden belongs to the React Native one, so the
  // call has to be sent over.
  useAnimatedReaction(
    () => collapsed?.get() ?? false,
    (isCollapsed) => scheduleOnRN(setIsHidden, isCollapsed),
  );

  return (
    <Animated.View {...outOfReach(isHidden)} {...props} style={[tailwind`overflow-hidden`, heightStyle]}>
      <View style={tailwind`absolute inset-x-0 top-0`} onLayout={onLayout}>
        <View style={style}>{children}</View>
      </View>
    </Animated.View>
  );
}
