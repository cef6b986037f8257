/*
 * Builds pull-to-refresh for browsers out of touch events. A touch that begins at the top of the
 * list sets `startY`, moves turn into `pulled`, and letting go at full distance calls `onRefresh`.
 * The indicator slides in with the pull, and stays out while refreshing or focused, when it also
 * works as a button.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import {
  ActivityIndicator,
  type GestureResponderEvent,
  Pressable,
  type RefreshControlProps,
  View,
} from "react-native";

/**
 * How far the indicator travels. The pull is halved, so the finger has to cover 128.
 */
const DISTANCE = 64;

/** The list is pulled by touch, as on phones; by keyboard, the indicator is a button in front of it. */
export function RefreshControl({
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  tintColor = Colors.gold,
  style,
  children,
}: RefreshControlProps) {
  const { t } = useTranslation();
  const [startY, setStartY] = useState<number>();
  const [pulled, setPulled] = useState(0);
  const [isFocused, setFocused] = useState(false);

  const start = (event: GestureResponderEvent) => {
    // The children come after the button, so the last element is the list, whose scroll position
    // decides.
    const list = (event.currentTarget as unknown as HTMLElement).lastElementChild as HTMLElement;
    // Further down, the touch is ordinary scrolling. `startY` stays undefined, and `move` then
    // ignores the whole gesture.
    if (refreshing || list.scrollTop > 0) return;
    // Else the browser takes the pull too, and loads the whole page again.
    list.style.overscrollBehaviorY = "contain";
    setStartY(pageY(event));
  };
  const move = (event: GestureResponderEvent) => {
    // From 100 to 180 gives 40, from 100 to 228 or beyond gives 64, and a finger above its start
    // gives 0.
    if (startY !== undefined) setPulled(Math.min(Math.max((pageY(event) - startY) / 2, 0), DISTANCE));
  };
  const end = () => {
    // The clamp in `move` makes the exact comparison work: a full pull is `DISTANCE` itself, and a
    // shorter one just slides back.
    if (pulled === DISTANCE) onRefresh?.();
    setStartY(undefined);
    setPulled(0);
  };

  // At 0 the button is transparent and sits 52 above the offset, out of sight with its height of
  // 44; at 64 it is opaque and 12 below the offset.
  const shown = refreshing || isFocused ? DISTANCE : pulled;
  return (
    <View
      style={[style, tailwind`overflow-hidden`]}
      onTouchStart={start}
      onTouchMove={move}
      onTouchEnd={end}
      onTouchCancel={end}
    >
      <Pressable
        role="button"
        aria-label={t("_refresh")}
        aria-busy={refreshing}
        onPress={() => onRefresh?.()}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        pointerEvents={shown ? "auto" : "none"}
        style={[
          tailwind`absolute z-10 h-11 w-11 items-center justify-center self-center rounded-full bg-white shadow`,
          { top: progressViewOffset + shown - 52, opacity: shown / DISTANCE },
        ]}
      >
        <ActivityIndicator color={tintColor} animating={refreshing || pulled > 0} hidesWhenStopped={false} />
      </Pressable>
      {children}
    </View>
  );
}

/**
 * Only the first finger counts.
 */
const pageY = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches[0]?.pageY ?? 0;
