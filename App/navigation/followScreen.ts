import { hideWithScreen } from "@lib/ToastHelper";
import { spendTap } from "@platform/secondTap";
import { navigationRef } from "@routes/RootNavigation";

let front: string | undefined;

/** Another screen is there at once, often with a button where the last one had its own, and knows nothing of its troubles. */
export function followScreen() {
  const screen = navigationRef.getCurrentRoute()?.key;
  if (screen !== front) {
    spendTap();
    hideWithScreen();
  }
  front = screen;
}
