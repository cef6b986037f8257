import { type ComponentRef, useImperativeHandle, useRef, useState } from "react";
import { Platform } from "react-native";
import { WebView as NativeWebView } from "react-native-webview";
import { openAddress } from "./openAddress";
import type { WebViewComponent, WebViewProps } from "./WebView.types";

/** All requests come to `mayLoad`: the library would ask the system for apps, and Android 11 denies having any. */
const anywhere = ["*"];

/** What a page writes itself: banks show their questions in such frames. As a whole page it could pass for any other. */
const WRITTEN = /^(about:srcdoc|blob:|data:)/i;

/** A text as it first loads, which takes its folder's address, and the places in it. */
const TEXT = /^(about:|file:.*\/(#|$))/i;

/**
 * A text has no address: a phone drops the links to mere paths unless the page hands them over. An empty link
 * would open the folder that the text has its files from.
 */
const TELL_PATHS = `addEventListener("click", (event) => {
  const path = event.target.closest("a[href^='/'], a[href='']")?.getAttribute("href");
  if (path === undefined || event.defaultPrevented) return;
  event.preventDefault();
  if (path) ReactNativeWebView.postMessage(path);
});
true;`;

/** So often a page begins anew by itself; one that ends each time would go on for ever. */
const LIVES = 3;

type Page = ComponentRef<typeof NativeWebView<object>>;
type Requested = Parameters<NonNullable<WebViewProps["onShouldStartLoadWithRequest"]>>[0];

export const WebView: WebViewComponent = ({ ref, onLinkPress, onShouldStartLoadWithRequest, ...props }) => {
  const page = useRef<Page>(null);
  useImperativeHandle(ref, () => page.current as Page);

  const mayLoad = (request: Requested) => {
    const { url, isTopFrame } = request;
    // Android doesn't say which frame asks.
    if (WRITTEN.test(url)) return !isTopFrame;
    if (onLinkPress && isTopFrame !== false) {
      if (TEXT.test(url)) return true;
      // Android doesn't wait long for an answer, and begins to load it.
      page.current?.stopLoading();
      onLinkPress(url);
      return false;
    }
    if (/^(https?|about):/i.test(url)) return onShouldStartLoadWithRequest?.(request) ?? true;
    // A page that looks for an app in vain has its own way on.
    openAddress(url).catch(() => undefined);
    return false;
  };

  /** An iPhone tells of a page before it asks for it, and says that nothing loads. */
  const announced = useRef<object>(undefined);
  const announce: WebViewProps["onLoadStart"] = (event) => {
    if (Platform.OS === "ios") announced.current = event.nativeEvent;
    props.onLoadStart?.(event);
  };
  const tellState: WebViewProps["onNavigationStateChange"] = (state) =>
    props.onNavigationStateChange?.(state === announced.current ? { ...state, loading: true } : state);

  /** The system ends pages to save memory, above all while the app is away: nothing but white is left of them. */
  const [life, setLife] = useState(1);
  const revive = (event: unknown) => {
    if (props.onError) props.onError(event as Parameters<typeof props.onError>[0]);
    else setLife(Math.min(life + 1, LIVES));
  };

  const text: WebViewProps | undefined = onLinkPress && {
    setSupportMultipleWindows: false,
    injectedJavaScript: `${TELL_PATHS}\n${props.injectedJavaScript ?? ""}`,
    onMessage: (event) => {
      const { data, url } = event.nativeEvent;
      // A text has no address of the web, but its frames do.
      if (/^https?:/i.test(url)) return;
      if (data.startsWith("/")) onLinkPress(data);
      else props.onMessage?.(event);
    },
  };
  return (
    <NativeWebView<object>
      {...props}
      {...text}
      key={life}
      ref={page}
      originWhitelist={anywhere}
      onShouldStartLoadWithRequest={mayLoad}
      onLoadStart={announce}
      onNavigationStateChange={tellState}
      onContentProcessDidTerminate={revive}
      onRenderProcessGone={revive}
    />
  );
};
