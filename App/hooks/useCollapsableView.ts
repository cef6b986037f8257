/*
 * Keeps whether a view is collapsed and derives an animated progress from it, moving to 0 when
 * collapsed and to 1 when open.
 */
import { useDerivedValue, useSharedValue, withTiming } from "react-native-reanimated";

export function useCollapsableView(initiallyCollapsed = true) {
  const collapsed = useSharedValue(initiallyCollapsed);
  const progress = useDerivedValue(() => withTiming(collapsed.get() ? 0 : 1));
  const toggle = () => collapsed.set(!collapsed.get());
  return { collapsed, progress, toggle };
}
