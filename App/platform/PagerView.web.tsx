import { Children, type CSSProperties, useEffect, useEffectEvent, useImperativeHandle, useRef } from "react";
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
    select(page);
    scrollTo(page, behavior);
  };

  useImperativeHandle(ref, () => ({
    setPage: (page) => turnTo(page, "smooth"),
    setPageWithoutAnimation: (page) => turnTo(page, "instant"),
  }));

  // The page stays the same when the window's width changes; the first run opens the initial page.
  useEffect(() => {
    const element = strip.current;
    if (!element) return;
    const observer = new ResizeObserver(() => {
      element.scrollTo({
        left: (selected.current ?? initialPage) * element.clientWidth,
        behavior: "instant",
      });
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, [initialPage]);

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
    if (!strip.current?.clientWidth) return;
    const position = strip.current.scrollLeft / strip.current.clientWidth;
    onPageScroll?.(Math.floor(position), position % 1);
    // A page counts as selected when it has come to rest, not when it is passed on the way to another.
    clearTimeout(rest.current);
    if (Math.abs(position - Math.round(position)) < 0.01)
      rest.current = setTimeout(() => select(Math.round(position)), 60);
  };

  return (
    <View style={props.style} testID={props.testID}>
      <div
        ref={strip}
        onScroll={scrolled}
        onTouchStart={() => {
          isSwiping.current = true;
        }}
        {...(turnsByMouse && mouse)}
        style={scrollEnabled ? stripStyle : fixedStrip}
      >
        {Children.map(children, (child) => (
          <View style={styles.page}>{child}</View>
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
