import type { ComponentType, Ref } from "react";
import type { WebViewProps as NativeProps } from "react-native-webview";

export type WebViewHandle = {
  injectJavaScript(script: string): void;
  goBack(): void;
  stopLoading(): void;
  reload(): void;
};

export type WebViewProps = NativeProps & {
  ref?: Ref<WebViewHandle>;
  /** The page is the shop's own. In the browser these tell that they are there: a silent one has failed. */
  isOwnPage?: boolean;
};

/**
 * A web page inside the app. In the browser it stands in a sandboxed frame and works by messages: pages of
 * a foreign site are shown, but don't answer to scripts and tell nothing.
 */
export type WebViewComponent = ComponentType<WebViewProps>;
