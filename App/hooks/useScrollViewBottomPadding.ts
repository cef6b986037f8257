import { useKeyboardTop } from "./useKeyboardTop";

const KEYBOARD_GAP = 65;

/** Room below a scrolled form, so that its last field can be seen above the keyboard. */
export function useScrollViewBottomPadding(reference: number, base = 10) {
  const keyboardTop = useKeyboardTop();
  return keyboardTop === undefined ? base : reference - keyboardTop + KEYBOARD_GAP;
}
