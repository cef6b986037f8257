import { navigationRef } from "@routes/RootNavigation";
import { useEffect } from "react";
import { Platform } from "react-native";

const routeInFront = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);

const DOUBLE_TAP_MS = 300;
/** Nobody sees a new screen and taps on it within this time: that was another finger, on the one before. */
const UNSEEN_MS = 150;

/**
 * In a browser another screen is there at once, under the finger of somebody who taps twice: the second tap was meant
 * for the screen that it covers, or that it was below, or for a question or a notice that is gone. Nor shall it select
 * the new one's texts.
 */
export function useCalmTaps() {
  useEffect(() => {
    if (Platform.OS !== "web") return;
    let tapped: Element;
    let tappedOn: string | undefined;
    let tappedAt = 0;
    let pressed: Element | null;
    const isCovered = () => !tapped?.getClientRects().length || tapped.closest("[inert]") !== null;
    // Whoever clears one row after another does it more slowly.
    const hasGone = (time: number) =>
      tappedOn !== routeInFront() || (pressed?.isConnected === false && time - tappedAt < DOUBLE_TAP_MS);
    const isOtherFinger = ({ pointerType, detail, timeStamp }: PointerEvent) =>
      pointerType === "touch" &&
      detail === 1 &&
      timeStamp - tappedAt < UNSEEN_MS &&
      tappedOn !== routeInFront();
    const judge = (event: PointerEvent) => {
      if (isOtherFinger(event)) event.stopPropagation();
      else if (event.detail < 2) {
        tapped = event.target as Element;
        tappedOn = routeInFront();
        tappedAt = event.timeStamp;
        pressed = tapped.closest("[tabindex], a, button, [role=dialog]");
      } else if (tapped?.isConnected ? isCovered() : hasGone(event.timeStamp)) event.stopPropagation();
    };
    const keepUnselected = (event: MouseEvent) => {
      if (event.detail > 1 && (isCovered() || event.target !== tapped)) event.preventDefault();
    };
    document.addEventListener("mousedown", keepUnselected, true);
    document.addEventListener("click", judge, true);
    return () => {
      document.removeEventListener("mousedown", keepUnselected, true);
      document.removeEventListener("click", judge, true);
    };
  }, []);
}
