/*
 * Draws a sheet at the bottom edge whose height runs from 0, closed, up to fullHeight. Two values
 * work together: the shared height is what is drawn and follows drags and springs, while the React
 * state rest holds the goal of the last move and decides whether the sheet is reachable, expanded
 * and scrollable. A drag in DragArea writes height directly; on release restingHeight picks the
 * goal and moveTo springs there and updates rest.
 */
import { tailwind } from "@lib/pure/tailwind";
import { onBackPress } from "@platform/backPress";
import { outOfReach } from "@platform/focus";
import {
  type PropsWithChildren,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useState,
} from "react";
import { useTranslation } from "react-i18next";
import { Pressable, ScrollView, View } from "react-native";
import { GestureDetector, usePanGesture } from "react-native-gesture-handler";
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { SPRING_CONFIG } from "../DesignSystem/GesturePageSheet/HandlerState";
import { LOW, restingHeight } from "./restingHeight";

/**
 * The owner can only raise the sheet; closing is left to the sheet itself.
 */
export type StoreSheetHandle = { open: () => void };

type StoreSheetProps = PropsWithChildren<{
  ref?: Ref<StoreSheetHandle>;
  /** How far it can be pulled up. */
  fullHeight: number;
  "aria-label"?: string;
}>;

/** Rises a little over the map, which stays free, and can be pulled up or down. */
export function StoreSheet({ ref, fullHeight, children, "aria-label": label }: StoreSheetProps) {
  const { t } = useTranslation();
  const height = useSharedValue(0);
  // The height last aimed at, not the one drawn: it stays as it is during a drag and changes when
  // a spring starts, so dragging causes no renders.
  const [rest, setRest] = useState(0);
  const isOpen = rest > 0;
  // Any rest above LOW counts as full, so fullHeight has to be greater than LOW for the content
  // ever to scroll.
  const isFull = rest > LOW;

  // Called on the UI thread when a drag ends and on the React side by a press, hence the worklet.
  // setRest belongs to the React side, so it is scheduled there instead of called.
  const moveTo = (next: number) => {
    "worklet";
    height.set(withSpring(next, SPRING_CONFIG));
    scheduleOnRN(setRest, next);
  };
  // Does nothing to an open sheet, so one that is pulled up does not drop back to LOW.
  const open = () => {
    if (!isOpen) moveTo(LOW);
  };
  useImperativeHandle(ref, () => ({ open }));

  // Listens to the back button only while the sheet is open. One press closes it from any height,
  // without a stop at LOW.
  useEffect(() => {
    if (!isOpen) return;
    return onBackPress(() => {
      height.set(withSpring(0, SPRING_CONFIG));
      setRest(0);
      return true;
    });
  }, [isOpen, height]);

  const room = useAnimatedStyle(() => ({ height: height.get() }));
  const drag = { height, fullHeight, onRelease: moveTo };

  return (
    <Animated.View role="region" aria-label={label} style={[styles.sheet, room]} {...outOfReach(!isOpen)}>
      <DragArea {...drag}>
        <Pressable
          role="button"
          aria-expanded={isFull}
          aria-label={t("storeLocator.storeDetails")}
          onPress={() => moveTo(isFull ? LOW : fullHeight)}
          style={tailwind`h-6 items-center justify-center`}
        >
          <View style={tailwind`h-1 w-6 rounded-full bg-gray2`} />
        </Pressable>
      </DragArea>
      {/* Only what is pulled up as far as it goes scrolls; before that a finger pulls the sheet. */}
      <DragArea {...drag} isEnabled={!isFull}>
        <View style={tailwind`shrink`}>
          <ScrollView
            scrollEnabled={isFull}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={tailwind`px-4 pb-4`}
          >
            {children}
          </ScrollView>
        </View>
      </DragArea>
    </Animated.View>
  );
}

type DragAreaProps = {
  /**
   * The sheet's own value, which both drag areas write to.
   */
  height: SharedValue<number>;
  fullHeight: number;
  onRelease: (height: number) => void;
  isEnabled?: boolean;
  children: ReactNode;
};

function DragArea({ height, fullHeight, onRelease, isEnabled = true, children }: DragAreaProps) {
  // translationY counts over the whole drag, not from one update to the next, so it needs a fixed
  // height to be taken from.
  const heightAtStart = useSharedValue(0);
  const drag = usePanGesture({
    enabled: isEnabled,
    activeOffsetY: [-10, 10],
    onActivate: () => {
      "worklet";
      // Reads the height as drawn, so a drag that catches a moving spring goes on from where the
      // sheet is.
      heightAtStart.set(height.get());
    },
    onUpdate: ({ translationY }) => {
      "worklet";
      // Pulling up makes translationY negative and so adds height: from 200, a move of -50 gives
      // 250. The result stays between 0 and fullHeight.
      height.set(Math.min(fullHeight, Math.max(0, heightAtStart.get() - translationY)));
    },
    onDeactivate: ({ velocityY }) => {
      "worklet";
      onRelease(restingHeight({ height: height.get(), velocityY, fullHeight }));
    },
  });
  return (
    <GestureDetector gesture={drag} userSelect="auto">
      {children}
    </GestureDetector>
  );
}

/**
 * overflow-hidden cuts the content off at the current height, so nothing of it shows at 0.
 */
const styles = {
  sheet: {
    ...tailwind`column absolute bottom-0 overflow-hidden rounded-t-2xl bg-white`,
    boxShadow: "0 -2px 8px rgba(0, 0, 0, 0.15)",
  },
} as const;
