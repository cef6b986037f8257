import { AccessibilityInfo } from "react-native";
import type { ComesByTab, FocusOn, KeepFocus, OutOfReach } from "./focus.types";

export const focusOn: FocusOn = (layer) => {
  if (layer) AccessibilityInfo.sendAccessibilityEvent(layer, "focus");
};

/** Phones don't tell where the screen reader is; it finds its own way back. */
export const keepFocus: KeepFocus = () => () => {};

export const comesByTab: ComesByTab = () => false;

export const outOfReach: OutOfReach = (is) => ({ "aria-hidden": is });
