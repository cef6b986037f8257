import { type RefObject, useEffect } from "react";
import type { TextInputInstance } from "react-native";

/** Focus while a screen or sheet still opens makes its way in stutter, and some keyboards stay closed. */
export function useLateFocus(input: RefObject<TextInputInstance | null>, isWanted: boolean, delay: number) {
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => input.current?.focus(), delay);
    return () => clearTimeout(timer);
  }, [input, isWanted, delay]);
}
