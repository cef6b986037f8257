import { Keyboard } from "react-native";
import { useSharedValue, withSpring } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { HandlerState, SPRING_CONFIG } from "./HandlerState";

type Options = {
  /** The height of the open sheet; read on the UI thread. */
  target: () => number;
  onOpen?: () => void;
  onClose: () => void;
  /** The sheet has sunk out of sight. */
  onGone?: () => void;
};

/** What moves a sheet: everything here runs on the UI thread, callers may call it from anywhere. */
export function useSheetMotion({ target, onOpen, onClose, onGone }: Options) {
  const height = useSharedValue(0);
  const state = useSharedValue<HandlerState>(HandlerState.CLOSED);

  const open = () => {
    "worklet";
    if (onOpen) scheduleOnRN(onOpen);
    height.set(withSpring(target(), SPRING_CONFIG));
    state.set(HandlerState.OPENED);
  };

  /** An open sheet's target has changed. */
  const follow = () => {
    "worklet";
    if (state.get() === HandlerState.OPENED) height.set(withSpring(target(), SPRING_CONFIG));
  };

  const finishClosing = () => {
    Keyboard.dismiss();
    onClose();
  };

  const close = () => {
    "worklet";
    height.set(
      withSpring(0, SPRING_CONFIG, (isFinished) => {
        if (isFinished && onGone) scheduleOnRN(onGone);
      }),
    );
    state.set(HandlerState.CLOSED);
    scheduleOnRN(finishClosing);
  };

  return { height, state, target, open, close, follow };
}

export type SheetMotion = ReturnType<typeof useSheetMotion>;
