/*
 * Shows the content in a list or a scroll view and decides whether a drag scrolls it or moves the
 * sheet. The room and the content report their heights in separate callbacks; each stores its own
 * and compares both again.
 */
import { tailwind } from "@lib/pure/tailwind";
import { type ReactNode, useRef, useState } from "react";
import { FlatList, type FlatListProps, ScrollView, type ScrollViewProps, View } from "react-native";
import { SheetDragArea } from "../GesturePageSheet/SheetDragArea";
import type { SheetMotion } from "../GesturePageSheet/useSheetMotion";

export type SheetContent<Item> = {
  /** Content that fits doesn't scroll: it drags the sheet instead. */
  disableScrollIfPossible?: boolean;
  /** The content as a list, instead of `children`. */
  flatListProps?: FlatListProps<Item>;
  scrollViewProps?: ScrollViewProps;
  children?: ReactNode;
};

type SheetBodyProps<Item> = SheetContent<Item> & { motion: SheetMotion };

export function SheetBody<Item>({
  motion,
  disableScrollIfPossible = true,
  flatListProps,
  scrollViewProps,
  children,
}: SheetBodyProps<Item>) {
  // A ref, because a new height needs no render by itself; only a changed verdict does.
  const heights = useRef({ room: 0, content: 0 });
  const [isTooHigh, setIsTooHigh] = useState(false);
  // Scrolling and dragging the sheet exclude each other: this turns one on and the other off.
  const isScrolling = isTooHigh || !disableScrollIfPossible;

  const measure = (part: Partial<typeof heights.current>) => {
    Object.assign(heights.current, part);
    // One unit of slack absorbs rounding: 600 in a room of 599.5 fits, 602 in 600 scrolls.
    setIsTooHigh(heights.current.content > heights.current.room + 1);
  };
  // The caller's props are spread after these, so an `onLayout` of theirs replaces the measuring
  // here.
  const scrolling: ScrollViewProps = {
    scrollEnabled: isScrolling,
    keyboardShouldPersistTaps: "handled",
    onLayout: ({ nativeEvent }) => measure({ room: nativeEvent.layout.height }),
    onContentSizeChange: (_width, height) => measure({ content: height }),
  };

  return (
    <SheetDragArea motion={motion} isEnabled={!isScrolling}>
      <View style={tailwind`grow shrink`}>
        {flatListProps ? (
          <FlatList {...scrolling} {...flatListProps} />
        ) : (
          <ScrollView {...scrolling} {...scrollViewProps}>
            {children}
          </ScrollView>
        )}
      </View>
    </SheetDragArea>
  );
}
