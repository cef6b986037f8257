/*
 * Builds the objects that a native web view would hand to its callbacks. In a navigation only
 * `url` and `loading` vary; the rest is fixed.
 */
import type { WebViewProps } from "../WebView.types";

type Navigation = Parameters<NonNullable<WebViewProps["onShouldStartLoadWithRequest"]>>[0];

export const navigation = (url: string, loading: boolean): Navigation => ({
  url,
  loading,
  title: "",
  canGoBack: true,
  canGoForward: false,
  lockIdentifier: 0,
  navigationType: "click",
  isTopFrame: true,
});

/** The part of the native events that callers read. */
export const event = <Event>(nativeEvent: object) => ({ nativeEvent }) as Event;
