/*
 * Has the browser ask before the page is left; each call adds its own listener, so letting go of
 * one leaves the others asking.
 */
import type { AskBeforeClosing } from "./askBeforeClosing.types";

export const askBeforeClosing: AskBeforeClosing = () => {
  const ask = (event: BeforeUnloadEvent) => event.preventDefault();
  window.addEventListener("beforeunload", ask);
  return () => window.removeEventListener("beforeunload", ask);
};
