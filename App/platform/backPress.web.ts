import type { OnBackPress } from "./backPress.types";

let handlers: Parameters<OnBackPress>[0][] = [];

const closeTopmost = (isEscape = false) => handlers.some((handler) => handler(isEscape));

function press({ key }: KeyboardEvent) {
  if (key === "Escape") closeTopmost(true);
}

/** The browser's own back button, as far as the browser lets a page keep the press. */
function leave(event: NavigateEvent) {
  const { currentEntry } = window.navigation;
  const isBack = event.navigationType === "traverse" && event.destination.index < (currentEntry?.index ?? 0);
  if (event.userInitiated && event.cancelable && isBack && closeTopmost()) event.preventDefault();
}

export const onBackPress: OnBackPress = (handler) => {
  if (!handlers.length) {
    // On the window, after the document: an open dialog takes the key there, and it goes no further.
    window.addEventListener("keyup", press);
    window.navigation?.addEventListener("navigate", leave);
  }
  handlers = [handler, ...handlers];
  return () => {
    handlers = handlers.filter((other) => other !== handler);
    if (handlers.length) return;
    window.removeEventListener("keyup", press);
    window.navigation?.removeEventListener("navigate", leave);
  };
};
