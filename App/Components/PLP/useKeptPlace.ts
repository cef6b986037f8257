import type { FlashListRef } from "@shopify/flash-list";
import { type RefObject, useEffect, useLayoutEffect, useRef } from "react";
import { useWindowDimensions } from "react-native";

/** Shows the same products when the device is turned: they stand in other rows then. */
export function useKeptPlace<Item>(list: RefObject<FlashListRef<Item> | null>) {
  const { width } = useWindowDimensions();
  const middle = useRef(0);

  // What is cleared away runs before the list lays itself out for the new width.
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each width.
  useLayoutEffect(
    () => () => {
      const grid = list.current;
      // Before it is moved it may not be laid out yet, and couldn't tell.
      const isMoved = grid && grid.getAbsoluteLastScrollOffset() > 0;
      const { startIndex, endIndex } = isMoved ? grid.computeVisibleIndices() : atTop;
      middle.current = Math.floor((startIndex + endIndex) / 2);
    },
    [width, list],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: for each width.
  useEffect(() => {
    const index = middle.current;
    if (index > 0) void list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: false });
  }, [width, list]);
}

const atTop = { startIndex: 0, endIndex: 0 };
