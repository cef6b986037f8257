import { tailwind } from "@lib/pure/tailwind";
import { CommonIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { HeaderHeightContext } from "@react-navigation/elements";
import { Metrics } from "@themes";
import {
  type PropsWithChildren,
  type Ref,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { type LayoutChangeEvent, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { useSafeAreaFrame, useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnUI } from "react-native-worklets";
import { Portal } from "../Portal/Portal";
import { HandlerState } from "./HandlerState";
import { SheetDragArea } from "./SheetDragArea";
import { SheetOverlay } from "./SheetOverlay";
import { heightForContent } from "./sheetRules";
import { useSheetMotion } from "./useSheetMotion";

export type GesturePageSheetHandle = {
  state: SharedValue<HandlerState>;
  open: () => void;
  close: () => void;
};

type GesturePageSheetProps = PropsWithChildren<{
  ref?: Ref<GesturePageSheetHandle>;
  /** Opens as high as its content, and follows it. */
  adjustToContentHeight?: boolean;
  modalHeight?: number;
  testId?: string;
  onOpen?: () => void;
  /** Also called when a closed sheet's content changes its height: let it be harmless when repeated. */
  onClose?: () => void;
  /** The sheet has sunk out of sight. */
  onGone?: () => void;
  "aria-label"?: string;
}>;

/** A bottom sheet that follows the finger on its handle; its content stays there while it is closed. */
export default function GesturePageSheet({
  ref,
  children,
  adjustToContentHeight = false,
  modalHeight,
  testId,
  onOpen,
  onClose,
  onGone,
  "aria-label": label,
}: GesturePageSheetProps) {
  const { top, bottom } = useSafeAreaInsets();
  const screen = useSafeAreaFrame();
  const headerHeight = use(HeaderHeightContext) ?? 0;
  const fullHeight = modalHeight || screen.height - headerHeight;
  const contentHeight = useSharedValue(0);
  const [isOpen, setIsOpen] = useState(false);

  const motion = useSheetMotion({
    target: () => {
      "worklet";
      return adjustToContentHeight ? contentHeight.get() : fullHeight;
    },
    onOpen: () => {
      setIsOpen(true);
      onOpen?.();
    },
    onClose: () => {
      setIsOpen(false);
      onClose?.();
    },
    onGone,
  });
  const { height, state, open, close, follow } = motion;

  useImperativeHandle(ref, () => ({ state, open, close }));

  const laidOut = useRef(0);
  const fitContent = () => {
    const room = {
      screenHeight: Math.min(Metrics.screenHeight, screen.height),
      topInset: top,
      bottomInset: bottom,
    };
    const measured = heightForContent(laidOut.current, room);
    scheduleOnUI(() => {
      "worklet";
      if (measured === contentHeight.get()) return;
      contentHeight.set(measured);
      if (state.get() === HandlerState.OPENED) open();
      else close();
    });
  };
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    laidOut.current = nativeEvent.layout.height;
    if (adjustToContentHeight) fitContent();
  };

  // A phone is turned, or a browser's keyboard opens: the sheet would stand too high, out of reach.
  const fitScreen = useEffectEvent(() => {
    if (!adjustToContentHeight) scheduleOnUI(follow);
    else if (laidOut.current) fitContent();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is the change that counts
  useEffect(() => fitScreen(), [fullHeight]);

  const rise = useAnimatedStyle(() => ({ transform: [{ translateY: -height.get() }] }));

  return (
    <Portal isOpen={isOpen} onBack={close} label={label}>
      <SheetOverlay motion={motion} testID={CommonIds.reanimatedPageSheetOverlay} />
      {/* Stands below the screen and is pushed up: moving it costs no layout. Long enough to be pulled too high. */}
      <Animated.View
        style={[tailwind`column absolute top-full h-[200%] bg-screenBackground rounded-t-2xl`, rise]}
      >
        <View
          onLayout={measure}
          style={adjustToContentHeight ? tailwind`absolute inset-x-0 top-0` : { height: fullHeight }}
        >
          {/* Its touch area reaches over the sheet: a closed one would be pulled up from the tab bar. */}
          <SheetDragArea motion={motion} isEnabled={isOpen}>
            <View accessible={false} style={tailwind`items-center`}>
              <View
                style={tailwind`w-6 h-1.5 rounded-xl bg-gray2 mx-4 mt-4 mb-2`}
                {...(testId && testProperties(testId, true))}
              />
            </View>
          </SheetDragArea>
          {children}
        </View>
      </Animated.View>
    </Portal>
  );
}
