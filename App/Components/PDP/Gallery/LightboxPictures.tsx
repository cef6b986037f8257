/*
 * Lets the reader go through full-screen pictures by swipe or key, with a bar that follows. The
 * page is held in React state, which decides the pictures to mount, and the position in a shared
 * value, which drives the bar. Swipes and keys are reported back by the pager's events, while
 * setPage on the ref jumps and updates both at once.
 */
import { tailwind } from "@lib/pure/tailwind";
import { focusOn } from "@platform/focus";
import { PagerView } from "@platform/PagerView";
import type { PagerHandle } from "@platform/PagerView.types";
import { type ComponentRef, type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { View } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import { isNear } from "./isNear";
import { PinchImage } from "./PinchImage";
import { SlidingBar } from "./SlidingBar";
import { turnByKeys } from "./turnByKeys";

export type LightboxPicturesHandle = { setPage(index: number): void };

type LightboxPicturesProps = {
  ref?: Ref<LightboxPicturesHandle>;
  /**
   * The addresses serve as React keys, so they have to differ from one another.
   */
  source: readonly string[];
  initialPage: number;
  isVisible: boolean;
};

export function LightboxPictures({ ref, source, initialPage, isVisible }: LightboxPicturesProps) {
  const [page, setPage] = useState(initialPage);
  // Written on each scroll event without causing a render, whereas page changes only on arrival.
  const scrollX = useSharedValue(initialPage);
  const pager = useRef<PagerHandle>(null);
  const view = useRef<ComponentRef<typeof View>>(null);

  const arrive = (index: number) => {
    setPage(index);
    scrollX.set(index);
  };

  useImperativeHandle(ref, () => ({
    // arrive is called here as well, so page and bar are right without waiting for the pager's
    // event. Should that event follow, it sets the same index again and changes nothing.
    setPage(index) {
      pager.current?.setPageWithoutAnimation(index);
      arrive(index);
    },
  }));

  // The arrow keys are heard only from within.
  useEffect(() => {
    if (isVisible) focusOn(view.current);
  }, [isVisible]);

  const turn = (step: number) => {
    // A step past either end finds no address: on page 0 a step of -1 reads source[-1], which is
    // undefined. The state isn't changed here but when the pager reports the new page.
    if (source[page + step]) pager.current?.setPage(page + step);
  };

  return (
    <View
      ref={view}
      tabIndex={-1}
      style={[tailwind`flex-1`, noRing]}
      onKeyDown={(event) => turnByKeys(event, turn)}
    >
      <PagerView
        ref={pager}
        initialPage={initialPage}
        turnsByMouse
        style={tailwind`flex-1`}
        onPageScroll={(index) => scrollX.set(index)}
        onPageSelected={arrive}
        testID="lightbox-pager"
      >
        {source.map((address, index) => (
          <View key={address} style={tailwind`flex-1`}>
            {isNear(index, page) && <PinchImage source={address} />}
          </View>
        ))}
      </PagerView>
      {source.length > 1 && <SlidingBar scrollX={scrollX} size={source.length} />}
    </View>
  );
}

/**
 * The view is focused by code, just to hear the keys, and in a browser it would otherwise show a
 * focus ring.
 */
const noRing = { outlineWidth: 0, outlineStyle: "solid" } as const;
