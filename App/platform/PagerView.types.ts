import type { ComponentType, ReactNode, Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type PagerHandle = {
  setPage(page: number): void;
  setPageWithoutAnimation(page: number): void;
};

/** Pages side by side, turned by a swipe. Each child is a page as large as the pager and has a key. */
export type PagerViewComponent = ComponentType<{
  ref?: Ref<PagerHandle>;
  children: ReactNode;
  initialPage?: number;
  /** Also called for the first page. */
  onPageSelected?: (page: number) => void;
  /** The leftmost page in view and, from 0 to 1, how far it has gone. */
  onPageScroll?: (page: number, offset: number) => void;
  scrollEnabled?: boolean;
  /** For pages without text to select: in the browser a mouse turns them too. */
  turnsByMouse?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}>;
