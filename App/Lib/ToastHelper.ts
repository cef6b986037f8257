import { analytics } from "@platform/analytics";
import Toast, { type ToastShowParams } from "react-native-toast-message";
import { Metrics } from "../Themes/Metrics";

export const ToastType = {
  resendCode: "resendCode",
  info: "info",
  success: "success",
  textOnly: "textOnly",
  warning: "warning",
  debug: "debug",
  error: "error",
} as const;

const LONGEST_EVENT_TEXT = 100;

const isMessage = (text: unknown): text is string => typeof text === "string" && text !== "";

/** Told before there are screens, as by what a start asks first. */
let early: ToastShowParams | undefined;
let hasScreens = false;
/** What takes the message away before its time. */
let goesWith: "attempt" | "screen" | undefined;

let openSheets = 0;

/** A sheet has its title and its tabs where messages stand: while it is open they stand above it. Returns what ends that. */
export function tellAboveSheet() {
  openSheets += 1;
  return () => {
    openSheets -= 1;
  };
}

function show(type: keyof typeof ToastType, text: unknown, options?: ToastShowParams) {
  if (!isMessage(text)) return;
  const topOffset = openSheets ? Metrics.statusBarHeight + 8 : 100;
  const toast = { type, text1: text, topOffset, ...options };
  if (!hasScreens) early = toast;
  goesWith = type === "error" ? "attempt" : undefined;
  Toast.show(toast);
}

/** For the next attempt: what went wrong before must not stand over what comes of it. */
export function hideError() {
  if (!goesWith || !hasScreens) return; // what nobody has seen yet stays
  goesWith = undefined;
  Toast.hide();
}

/** An error that matters on this screen alone, as when the app may not do what only this one needs. */
export function tellOnScreen(text: string, options?: ToastShowParams) {
  ToastHelper.error(text, options);
  goesWith = "screen";
}

/** For the navigation: another screen is in front. */
export function hideWithScreen() {
  if (goesWith === "screen") hideError();
}

/** For whatever draws the messages, once it is there. */
export function showEarlyToast() {
  hasScreens = true;
  if (early) Toast.show(early);
  early = undefined;
}

/** Short messages over every screen. What is no text, or an empty one, shows nothing. */
export const ToastHelper = {
  showResendCodeInfo: (text: unknown) => show("resendCode", text),
  info: (text: unknown, options?: ToastShowParams) => show("info", text, options),
  success: (text: unknown, options?: ToastShowParams) => show("success", text, options),
  warning: (text: unknown) => show("warning", text),
  debug: (text: unknown) => show("debug", text),
  textOnly: (text: unknown) => show("textOnly", text),
  error(text: unknown, options?: ToastShowParams) {
    if (isMessage(text)) {
      const shown = text.slice(0, LONGEST_EVENT_TEXT).toLowerCase();
      void analytics.logEvent("incidencia", { nombre_incidencia: shown });
    }
    show("error", text, options);
  },
};

export default ToastHelper;
