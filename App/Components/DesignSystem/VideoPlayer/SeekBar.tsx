/*
 * Turns drags, keys and accessibility actions into a new time. The current time stays with the
 * caller: each path goes through `seek`, which clamps and calls onSeek, and the `time` that comes
 * back moves the knob. A drag runs from onGrab over onSeek to onRelease; a step calls onSeek and
 * onRelease without onGrab.
 */
import { tailwind } from "@lib/pure/tailwind";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { type GestureResponderEvent, Platform, View, type ViewStyle } from "react-native";

/**
 * The knob's width, h-5 and w-5 below, so change them together.
 */
const KNOB = 20;
/**
 * Seconds for one press of a key.
 */
const STEP = 5;

type SeekBarProps = {
  /** In seconds. */
  time: number;
  /**
   * 0 while unknown, infinite for a live stream.
   */
  duration: number;
  /** The times as they are read out. */
  text: string;
  onGrab: () => void;
  /** The new time, always within the video. */
  onSeek: (time: number) => void;
  /**
   * Also called after a key step and when a drag is broken off.
   */
  onRelease: () => void;
};

/**
 * 25 of 100 gives 0.25 and 101 of 100 gives 1; 0 or NaN as duration gives 0.
 */
export const shareOf = (time: number, duration: number) => (duration ? Math.min(time / duration, 1) : 0);

export function SeekBar({ time, duration, text, onGrab, onSeek, onRelease }: SeekBarProps) {
  const { t } = useTranslation();
  // 200 serves until the first layout.
  const usableWidth = useRef(200);
  // A drag is measured from here, not from the last move, so changes of `time` on the way don't
  // add up.
  const grabbed = useRef({ pageX: 0, time: 0 });
  const played = shareOf(time, duration);

  const seek = (to: number) => {
    // A live stream has no end.
    if (Number.isFinite(duration)) onSeek(Math.min(Math.max(to, 0), duration));
  };
  const step = (seconds: number) => {
    seek(time + seconds);
    onRelease();
  };
  // Home and End may overshoot, as `seek` clamps: at 20 of 100, End asks for 120 and gets 100.
  const steps: Record<string, number> = {
    ArrowLeft: -STEP,
    ArrowDown: -STEP,
    decrement: -STEP,
    ArrowRight: STEP,
    ArrowUp: STEP,
    increment: STEP,
    Home: -duration,
    End: duration,
  };

  const grab = ({ nativeEvent }: GestureResponderEvent) => {
    grabbed.current = { pageX: nativeEvent.pageX, time };
    onGrab();
    return true; // keeps the list under the video from scrolling
  };
  const drag = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX, time: from } = grabbed.current;
    seek(from + ((nativeEvent.pageX - pageX) / usableWidth.current) * duration);
  };

  return (
    <View
      style={tailwind`ml-1 mr-2 h-7 flex-1 flex-row items-center`}
      onLayout={({ nativeEvent }) => {
        // At least 1, as `drag` divides by it.
        usableWidth.current = Math.max(nativeEvent.layout.width - KNOB, 1);
      }}
    >
      <View style={[tailwind`h-1 bg-red`, { flexGrow: played }]} />
      <View
        role="slider"
        aria-label={t("video.position")}
        aria-valuemin={0}
        aria-valuemax={Math.floor(duration) || 0}
        aria-valuenow={Math.floor(time)}
        aria-valuetext={text}
        accessible
        tabIndex={0}
        accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
        onAccessibilityAction={({ nativeEvent }) => step(steps[nativeEvent.actionName] ?? 0)}
        onKeyDown={(event) => {
          const seconds = steps[event.nativeEvent.key];
          // Tab and other keys keep their usual effect.
          if (seconds === undefined) return;
          event.preventDefault();
          step(seconds);
        }}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={grab}
        onResponderMove={drag}
        onResponderRelease={onRelease}
        onResponderTerminate={onRelease}
        style={[tailwind`z-10 h-5 w-5 rounded-full bg-red`, draggable]}
      >
        <View style={tailwind`absolute -bottom-5 -left-2.5 -right-5 -top-5`} />
      </View>
      <View style={[tailwind`h-1 bg-white/50`, { flexGrow: 1 - played }]} />
    </View>
  );
}

/** Else the browser scrolls the page and takes the touch away. */
const draggable = Platform.OS === "web" && ({ touchAction: "none" } as ViewStyle);
