import { useOpenLink } from "@hooks/useOpenLink";
import { openUrl } from "@lib/links/openUrl";
import { isUniversalLink, LINKING_PREFIXES } from "@navigation/linking/urlToPath";
import { alert } from "@platform/alert";
import { WebView } from "@platform/WebView";
import type { WebViewHandle, WebViewProps } from "@platform/WebView.types";
import { useNavigation } from "@react-navigation/native";
import { useRef } from "react";
import { Linking } from "react-native";

const SYSTEM_LINK = /^(tel|mailto|maps|geo|sms):/;

/** A page given as text has no address: a phone drops the links to mere paths unless the page hands them over. */
const TELL_PATHS = `addEventListener("click", (event) => {
  const link = event.target.closest("a[href^='/']");
  if (!link || event.defaultPrevented) return;
  event.preventDefault();
  ReactNativeWebView.postMessage(link.getAttribute("href"));
});
true;`;

const isAppLink = (url: string) =>
  /^https?:/i.test(url) ? isUniversalLink(url) : LINKING_PREFIXES.some((prefix) => url.startsWith(prefix));

const openInSystem = (url: string) =>
  Linking.openURL(url).catch((error) => alert(`Failed to open Link: ${error.message}`));

/** Shows a page that was given as text. Its links open as screens or outside the app, never in its place. */
export function ZelvorWebView(props: Omit<WebViewProps, "ref" | "injectedJavaScript" | "onMessage">) {
  const navigation = useNavigation();
  const openLink = useOpenLink(navigation);
  const webView = useRef<WebViewHandle>(null);

  const processUrl = (link: string) => {
    const url = link.replace(/^\/\//, "https://");
    // Android doesn't wait long for an answer, and begins to load it.
    webView.current?.stopLoading();
    // The second of two quick taps: the page is left already.
    if (!navigation.isFocused()) return;
    if (SYSTEM_LINK.test(url)) {
      void openInSystem(url);
    } else if (isAppLink(url)) {
      if (navigation.canGoBack()) navigation.goBack();
      void openLink(url);
    } else if (url.startsWith("/")) {
      void openLink(LINKING_PREFIXES[0] + url.slice(1));
    } else {
      void openUrl(url);
    }
  };

  return (
    <WebView
      {...props}
      ref={webView}
      setSupportMultipleWindows={false}
      injectedJavaScript={TELL_PATHS}
      onMessage={({ nativeEvent }) => {
        if (nativeEvent.data.startsWith("/")) processUrl(nativeEvent.data);
      }}
      onShouldStartLoadWithRequest={(request) => {
        // The page itself, a place in it, or a frame inside it.
        if (request.url.startsWith("about:") || request.isTopFrame === false) {
          return props.onShouldStartLoadWithRequest?.(request) ?? true;
        }
        processUrl(request.url);
        return false;
      }}
    />
  );
}
