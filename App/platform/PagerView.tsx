import { Children, type Ref } from "react";
import NativePagerView from "react-native-pager-view";
import type { PagerViewComponent } from "./PagerView.types";

export const PagerView: PagerViewComponent = ({
  ref,
  onPageSelected,
  onPageScroll,
  turnsByMouse,
  children,
  ...props
}) => (
  <NativePagerView
    {...props}
    ref={ref as Ref<NativePagerView>}
    onPageSelected={({ nativeEvent }) => onPageSelected?.(nativeEvent.position)}
    onPageScroll={({ nativeEvent }) => onPageScroll?.(nativeEvent.position, nativeEvent.offset)}
  >
    {/* It reads the properties of every child, also of one that is left out. */}
    {Children.toArray(children)}
  </NativePagerView>
);
