/*
 * Shows one of several pages under a tab bar and keeps the chosen index, the pager and the bar's
 * marker in step. A press or arrow key sets the index, and an effect then sends the pager there; a
 * swipe goes the other way, from the pager's report to the index. Scrolling also moves the marker
 * and adds to the set of pages seen, which decides whether a lazy page is drawn or a loader in its
 * place.
 */
import { useOwnValue } from "@hooks/useOwnValue";
import { tailwind } from "@lib/pure/tailwind";
import { outOfReach } from "@platform/focus";
import { PagerView } from "@platform/PagerView";
import type { PagerHandle } from "@platform/PagerView.types";
import { type ReactNode, useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import { Loader } from "../Loader/Loader";
import { TabBar, type TabRoute } from "./TabBar";

type TabsProps = {
  tabRoutes: readonly TabRoute[];
  renderScene: (scene: { route: TabRoute }) => ReactNode;
  defaultIndex?: number;
  /** Draws a page when it first comes into sight, not before. */
  lazy?: boolean;
  onTabChange?: (index: number) => void;
  isCompact?: boolean;
};

export function Tabs({
  tabRoutes,
  renderScene,
  defaultIndex = 0,
  lazy = true,
  onTabChange,
  isCompact,
}: TabsProps) {
  const [index, setIndex] = useOwnValue(defaultIndex);
  const [seen, setSeen] = useState<ReadonlySet<number>>(new Set());
  // Starts at the default page, so that the marker stands right before the pager reports any
  // scrolling.
  const position = useSharedValue(defaultIndex);
  const pager = useRef<PagerHandle>(null);
  /** The page at which the pager stands, or to which it is on its way. */
  const heading = useRef(defaultIndex);

  // After a swipe `settle` has already set `heading`, so the pager isn't sent to a page where it
  // stands.
  useEffect(() => {
    if (heading.current === index) return;
    heading.current = index;
    pager.current?.setPage(index);
  }, [index]);

  // Pressing the current tab ends here, without a call to `onTabChange`.
  const change = (next: number) => {
    if (next === index) return;
    setIndex(next);
    onTabChange?.(next);
  };
  // A press from page 0 to 2 sets `heading` to 2, so the pager's report of 2 is dropped. A swipe
  // to 1 differs from `heading` and becomes a change.
  const settle = (page: number) => {
    if (page === heading.current) return;
    heading.current = page;
    change(page);
  };
  // Called while rendering too, so the check comes first: setting state each time would render for
  // ever. The set is copied because React ignores a state that is the same object.
  const see = (page: number) => seen.has(page) || setSeen((pages) => new Set(pages).add(page));
  see(index);
  // Page 0 with offset 0.4 puts the marker at 0.4 and draws page 1 as well, since part of it is
  // already in sight.
  const move = (page: number, offset: number) => {
    position.set(page + offset);
    see(page);
    if (offset > 0) see(page + 1);
  };

  return (
    <View style={tailwind`flex-1`}>
      <TabBar
        tabRoutes={tabRoutes}
        selected={tabRoutes[index]?.key}
        onSelect={(key) => change(tabRoutes.findIndex((route) => route.key === key))}
        position={position}
        isCompact={isCompact}
      />
      <PagerView
        ref={pager}
        style={tailwind`flex-1`}
        initialPage={defaultIndex}
        onPageSelected={settle}
        onPageScroll={move}
      >
        {tabRoutes.map((route, page) => (
          <View
            key={route.key}
            role="tabpanel"
            aria-label={route.title}
            style={tailwind`flex-1`}
            {...outOfReach(page !== index)}
          >
            {!lazy || seen.has(page) ? renderScene({ route }) : <Placeholder />}
          </View>
        ))}
      </PagerView>
    </View>
  );
}

const Placeholder = () => (
  <View style={tailwind`flex-1 items-center justify-center`}>
    <Loader />
  </View>
);
