import type { FocusOn, KeepFocus, OutOfReach } from "./focus.types";

/** Without scrolling: what slides in from below would be pulled into view at once. */
const focus = (element: unknown) => {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true });
};

export const focusOn: FocusOn = (layer) => {
  const element: unknown = layer;
  if (element instanceof HTMLElement && !element.contains(document.activeElement)) focus(element);
};

export const keepFocus: KeepFocus = () => {
  const focused = document.activeElement;
  return () => focus(focused);
};

export const outOfReach: OutOfReach = (is) => ({ inert: is });
