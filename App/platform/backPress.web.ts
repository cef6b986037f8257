import type { OnBackPress } from "./backPress.types";

let handlers: (() => boolean)[] = [];

function press({ key }: KeyboardEvent) {
  if (key === "Escape") handlers.some((handler) => handler());
}

export const onBackPress: OnBackPress = (handler) => {
  // On the window, after the document: an open dialog takes the key there, and it goes no further.
  if (!handlers.length) window.addEventListener("keyup", press);
  handlers = [handler, ...handlers];
  return () => {
    handlers = handlers.filter((other) => other !== handler);
    if (!handlers.length) window.removeEventListener("keyup", press);
  };
};
