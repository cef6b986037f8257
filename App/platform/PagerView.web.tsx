import {
  Children,
  type CSSProperties,
  type ReactElement,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
} from "react";
import { StyleSheet, View } from "react-native";
import type { PagerViewComponent } from "./PagerView.types";
import { useMousePages } from "./useMousePages";

export const PagerView: PagerViewComponent = (props) => {
  const { ref, children, initialPage = 0, onPageSelected, onPageScroll } = props;
  const { scrollEnabled = true, turnsByMouse = false } = props;
  const strip = useRef<HTMLDivElement>(null);
  const selected = useRef<number>(undefined);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isSwiping = useRef(false);
  /** Where a turn leads that nobody's finger makes, until it has arrived. */
  const heading = useRef<number>(undefined);

  const position = () => {
    const { scrollLeft = 0, clientWidth } = strip.current ?? {};
    return clientWidth ? scrollLeft / clientWidth : undefined;
  };
  const scrollTo = (page: number, behavior: ScrollBehavior) =>
    strip.current?.scrollTo({ left: page * strip.current.clientWidth, behavior });

  const select = (page: number) => {
    if (selected.current === page) return;
    selected.current = page;
    onPageSelected?.(page);
  };

  // Selected at once: a swipe that interrupts the turn and goes back is a change, too.
  const turnTo = (page: number, behavior: ScrollBehavior) => {
    clearTimeout(rest.current);
    isSwiping.current = false;
    heading.current = position() === page ? undefined : page;
    select(page);
    scrollTo(page, behavior);
  };

  /** On a busy device a turn can stand still before it has begun, and a new layout can end it halfway. */
  const settle = (page: number) => {
    const goal = heading.current ?? page;
    heading.current = undefined;
    if (goal === page) select(page);
    else scrollTo(goal, "instant");
  };

  useImperativeHandle(ref, () => ({
    setPage: (page) => turnTo(page, "smooth"),
    setPageWithoutAnimation: (page) => turnTo(page, "instant"),
  }));

  // The page stays the same when the window's width changes; the first run opens the initial page.
  const keepPage = useEffectEvent(() => scrollTo(selected.current ?? initialPage, "instant"));
  useEffect(() => {
    if (!strip.current) return;
    const observer = new ResizeObserver(() => keepPage());
    observer.observe(strip.current);
    return () => observer.disconnect();
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as on phones
  useEffect(() => select(initialPage), []);

  // A swipe's page is known before it has come to rest; not every browser tells.
  const foresee = useEffectEvent(({ snapTargetInline: page }: SnapEvent) => {
    if (isSwiping.current && page) select([...(page.parentElement?.children ?? [])].indexOf(page));
  });
  useEffect(() => {
    const element = strip.current;
    const listener = (event: Event) => foresee(event as SnapEvent);
    element?.addEventListener("scrollsnapchanging", listener);
    return () => element?.removeEventListener("scrollsnapchanging", listener);
  }, []);

  const mouse = useMousePages((page) => turnTo(page, "smooth"));

  const scrolled = () => {
    const now = position();
    if (now === undefined) return;
    onPageScroll?.(Math.floor(now), now % 1);
    // A page counts as selected when it has come to rest, not when it is passed on the way to another.
    clearTimeout(rest.current);
    const page = Math.round(now);
    if (Math.abs(now - page) >= 0.01) return;
    if (page === heading.current) heading.current = undefined;
    rest.current = setTimeout(() => settle(page), 60);
  };

  return (
    <View style={props.style} testID={props.testID}>
      <div
        ref={strip}
        onScroll={scrolled}
        onTouchStart={() => {
          isSwiping.current = true;
          heading.current = undefined;
        }}
        {...(turnsByMouse && mouse)}
        style={scrollEnabled ? stripStyle : fixedStrip}
      >
        {Children.toArray(children).map((child, page) => (
          <View key={(child as ReactElement).key ?? page} style={styles.page}>
            {child}
          </View>
        ))}
      </div>
    </View>
  );
};

type SnapEvent = Event & { snapTargetInline: Element | null };

const stripStyle: CSSProperties = {
  display: "flex",
  position: "absolute",
  inset: 0,
  overflowX: "auto",
  overflowY: "hidden",
  scrollSnapType: "x mandatory",
  scrollbarWidth: "none",
  overscrollBehaviorX: "contain",
};
const fixedStrip: CSSProperties = { ...stripStyle, overflowX: "hidden" };

const styles = StyleSheet.create({
  page: {
    width: "100%",
    height: "100%",
    flexShrink: 0,
    scrollSnapAlign: "start",
    scrollSnapStop: "always",
  } as object,
});
