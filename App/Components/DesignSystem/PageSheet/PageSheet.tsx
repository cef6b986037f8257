import { tailwind } from "@lib/pure/tailwind";
import { platformOS } from "@lib/utils/platformOS";
import { KeyboardAvoidingView } from "@platform/keyboard";
import {
  type ComponentType,
  createElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useState,
} from "react";
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { useSafeAreaFrame, useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnUI } from "react-native-worklets";
import { HandlerState } from "../GesturePageSheet/HandlerState";
import { SheetDragArea } from "../GesturePageSheet/SheetDragArea";
import { SheetOverlay } from "../GesturePageSheet/SheetOverlay";
import { useSheetMotion } from "../GesturePageSheet/useSheetMotion";
import { Portal } from "../Portal/Portal";
import { SheetBody, type SheetContent } from "./SheetBody";

export type PageSheetHandle = { open: () => void; close: () => void };

/** An element, or a component without properties. */
type Slot = ReactNode | ComponentType;

type PageSheetProps<Item> = SheetContent<Item> & {
  ref?: Ref<PageSheetHandle>;
  /** False makes the top corners square, whatever `modalStyle` says. */
  rounded?: boolean;
  modalStyle?: StyleProp<ViewStyle>;
  /** As high as the content, instead of `modalHeight` or all the room there is. */
  adjustToContentHeight?: boolean;
  modalHeight?: number;
  /** What stays free above the sheet. */
  modalTopOffset?: number;
  withHandle?: boolean;
  /** Whether the header drags the sheet. */
  panGestureComponentEnabled?: boolean;
  closeOnOverlayTap?: boolean;
  /** False leaves Android's keyboard over the sheet. */
  avoidKeyboardLikeIOS?: boolean;
  /** Stay in place while the content between them scrolls. */
  HeaderComponent?: Slot;
  FooterComponent?: Slot;
  /** Called when the sheet starts to close. */
  onClose?: () => void;
  "aria-label"?: string;
};

const MARGIN_ABOVE = 12;
const ROUND = { borderTopLeftRadius: 20, borderTopRightRadius: 20 };
const SQUARE = { borderTopLeftRadius: 0, borderTopRightRadius: 0 };

const draw = (slot: Slot) => (typeof slot === "function" ? createElement(slot) : slot);

/** The kit's bottom sheet. Its content exists only while the sheet can be seen. */
export default function PageSheet<Item>({
  ref,
  rounded = true,
  modalStyle,
  adjustToContentHeight = false,
  modalHeight,
  modalTopOffset,
  withHandle = true,
  panGestureComponentEnabled = true,
  closeOnOverlayTap = true,
  avoidKeyboardLikeIOS = true,
  HeaderComponent,
  FooterComponent,
  onClose,
  "aria-label": label,
  ...content
}: PageSheetProps<Item>) {
  const { top } = useSafeAreaInsets();
  const screen = useSafeAreaFrame();
  const [isOpen, setIsOpen] = useState(false);
  const [isThere, setIsThere] = useState(false);
  const sheetHeight = useSharedValue(0);

  const motion = useSheetMotion({
    target: () => {
      "worklet";
      return sheetHeight.get();
    },
    onClose: () => {
      setIsOpen(false);
      onClose?.();
    },
    onGone: () => {
      if (motion.state.get() === HandlerState.OPENED) return;
      setIsThere(false);
      sheetHeight.set(0);
    },
  });
  const { height, state, open, close } = motion;

  useImperativeHandle(ref, () => ({
    open: () => {
      setIsThere(true);
      setIsOpen(true);
      open();
    },
    close: () => {
      if (state.get() === HandlerState.OPENED) close();
    },
  }));

  /** The sheet is laid out where it stands when open, and slides there from below once its height is known. */
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.max(0, (sheetHeight.get() || screen.height) - height.get()) }],
  }));

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const measured = nativeEvent.layout.height;
    scheduleOnUI(() => {
      "worklet";
      sheetHeight.set(measured);
      if (state.get() === HandlerState.OPENED) open();
    });
  };

  if (!isThere) return null;

  return (
    <Portal isOpen={isOpen} onBack={close} label={label}>
      <SheetOverlay motion={motion} closeOnTap={closeOnOverlayTap} />
      <KeyboardAvoidingView
        behavior="padding"
        enabled={avoidKeyboardLikeIOS || platformOS.isIOS}
        pointerEvents="box-none"
        style={[tailwind`flex-1 justify-end`, { paddingTop: modalTopOffset ?? top + MARGIN_ABOVE }]}
      >
        <Animated.View
          onLayout={measure}
          style={[
            tailwind`column shrink overflow-hidden bg-white`,
            adjustToContentHeight ? undefined : { height: modalHeight ?? "100%" },
            ROUND,
            modalStyle,
            !rounded && SQUARE,
            slide,
          ]}
        >
          <SheetDragArea motion={motion} isEnabled={panGestureComponentEnabled}>
            <View style={withHandle && tailwind`min-h-6`}>
              {draw(HeaderComponent)}
              {withHandle && (
                <View style={tailwind`absolute top-2 self-center w-6 h-1 rounded-full bg-gray2`} />
              )}
            </View>
          </SheetDragArea>
          <SheetBody {...content} motion={motion} />
          {draw(FooterComponent)}
        </Animated.View>
      </KeyboardAvoidingView>
    </Portal>
  );
}
