import type { ComponentType, Ref } from "react";
import type { WebViewProps as NativeProps } from "react-native-webview";

export type WebViewHandle = {
  injectJavaScript(script: string): void;
  goBack(): void;
  stopLoading(): void;
  reload(): void;
};

export type WebViewProps = Omit<NativeProps, "originWhitelist"> & {
  ref?: Ref<WebViewHandle>;
  /** For a page given as text: its links never open in its place. Gives them as written, mere paths too. */
  onLinkPress?: (link: string) => void;
  /** The page is the shop's own. In the browser these tell that they are there: a silent one has failed. */
  isOwnPage?: boolean;
};

/**
 * A web page inside the app. Its links open in its place, those to apps outside; `onShouldStartLoadWithRequest`
 * is asked about addresses of the web alone. In the browser it stands in a sandboxed frame and works by
 * messages: pages of a foreign site are shown, but don't answer to scripts and tell nothing.
 */
export type WebViewComponent = ComponentType<WebViewProps>;
