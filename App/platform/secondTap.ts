import { BackHandler, Platform } from "react-native";

/** No more time lies between the two taps of a double tap. */
export const DOUBLE_TAP_MS = 350;

let end: (() => void) | undefined;

/** Whether this is the second of two quick taps, and the first has done what both were meant for. */
export const isSecondTap = () => end !== undefined;

/** Whatever a tap opens, closes or removes calls this: something else lies under the finger now. */
export function spendTap() {
  end?.();
  // Those who came last are asked first.
  const backKey = Platform.OS !== "web" && BackHandler.addEventListener("hardwareBackPress", () => true);
  const timer = setTimeout(() => end?.(), DOUBLE_TAP_MS);
  end = () => {
    clearTimeout(timer);
    if (backKey) backKey.remove();
    end = undefined;
  };
}
