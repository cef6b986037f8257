import type { FlashListRef } from "@shopify/flash-list";
import { useLayoutEffect, useRef, useState, type WheelEvent } from "react";
import { type LayoutChangeEvent, Platform, useWindowDimensions, type ViewInstance } from "react-native";
import { usePanGesture } from "react-native-gesture-handler";
import {
  cancelAnimation,
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useScrollOffset,
  useSharedValue,
  withDecay,
} from "react-native-reanimated";

/** Ties a grid to the header that floats over its top: the header follows it, and can be used to scroll it. */
export function useHeaderScroll<Item>() {
  const listRef = useAnimatedRef<FlashListRef<Item>>();
  const translationY = useScrollOffset(listRef);
  const scroll = useSharedValue(0);
  const [headerHeight, setHeaderHeight] = useState(0);
  const { height: screenHeight } = useWindowDimensions();

  // The layout is told some frames late: a grid whose products are known would stand under the header until then.
  const area = useRef<ViewInstance>(null);
  useLayoutEffect(() => setHeaderHeight(area.current?.getBoundingClientRect().height ?? 0), []);

  const gesture = {
    // The browser keeps sideways moves, for the rows within the header, and the selection of text. Said here since
    // the gesture forgets what its detector says as soon as it is set up anew.
    touchAction: "pan-x",
    userSelect: "auto",
    activeOffsetY: [-5, 5] as [number, number],
    failOffsetX: [-5, 5] as [number, number],
    shouldCancelWhenOutside: false,
    onBegin: () => {
      "worklet";
      scroll.set(translationY.get());
    },
    onUpdate: ({ changeY }: { changeY: number }) => {
      "worklet";
      scroll.set(scroll.get() - changeY);
    },
    onDeactivate: ({ velocityY }: { velocityY: number }) => {
      "worklet";
      scroll.set(withDecay({ velocity: -velocityY, deceleration: 0.9998 }));
    },
  };
  const pan = usePanGesture(gesture);

  useAnimatedReaction(
    () => scroll.get(),
    (offset, former) => {
      // It also runs when the window changes, as with a browser's address bar: that must not move the grid.
      if (former === null || offset === former) return;
      scrollTo(listRef, 0, offset, false);
      // The grid has come to its end and can't follow.
      if (Math.abs(offset - translationY.get()) > screenHeight) cancelAnimation(scroll);
    },
  );

  const onWheel = ({ deltaY }: WheelEvent) => {
    cancelAnimation(scroll);
    listRef.current?.scrollToOffset({ offset: translationY.get() + deltaY, animated: false });
  };

  return {
    listRef,
    translationY,
    headerHeight,
    /** For `HeaderScrollArea`. */
    headerArea: { area, pan, onWheel },
    onHeaderLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeaderHeight(nativeEvent.layout.height),
    listProps: {
      scrollEventThrottle: 16,
      progressViewOffset: Platform.OS === "ios" ? 0 : headerHeight,
      // A finger on the grid must not have to fight a glide that began on the header.
      onTouchStart: () => cancelAnimation(scroll),
    },
  };
}
