/*
 * Turns a vertical drag into the height of a sheet. While the finger moves, it writes the shared
 * height directly; on release, `stateOnRelease` decides and the motion's `open` or `close` takes
 * over.
 */
import { Metrics } from "@themes";
import type { ReactNode } from "react";
import { Keyboard } from "react-native";
import { GestureDetector, usePanGesture } from "react-native-gesture-handler";
import { useSharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { HandlerState } from "./HandlerState";
import { stateOnRelease } from "./sheetRules";
import type { SheetMotion } from "./useSheetMotion";

/**
 * The gesture callbacks run on the UI thread, while the keyboard is dismissed from the JavaScript
 * thread, hence a function to schedule there.
 */
const dismissKeyboard = () => Keyboard.dismiss();

type SheetDragAreaProps = { motion: SheetMotion; isEnabled?: boolean; children: ReactNode };

/** The part of a sheet by which it is dragged. */
export function SheetDragArea({ motion, isEnabled = true, children }: SheetDragAreaProps) {
  const { height, target, open, close } = motion;
  const heightAtStart = useSharedValue(0);

  const drag = usePanGesture({
    enabled: isEnabled,
    activeOffsetY: [-10, 10],
    hitSlop: Metrics.hitSlop,
    onActivate: () => {
      "worklet";
      scheduleOnRN(dismissKeyboard);
      heightAtStart.set(height.get());
    },
    onUpdate: ({ translationY }) => {
      "worklet";
      // `translationY` counts from the start and grows downwards: from 400, a drag of 150 down
      // gives 250, and one of 500 stops at 0. Upwards there is no limit.
      height.set(Math.max(0, heightAtStart.get() - translationY));
    },
    onDeactivate: ({ velocityY }) => {
      "worklet";
      const next = stateOnRelease({ height: height.get(), target: target(), velocityY });
      if (next === HandlerState.OPENED) open();
      else close();
    },
  });

  return (
    // In the browser texts stay selectable, and fields with them.
    <GestureDetector gesture={drag} userSelect="auto">
      {children}
    </GestureDetector>
  );
}
