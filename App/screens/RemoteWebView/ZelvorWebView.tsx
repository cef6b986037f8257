import { useOpenLink } from "@hooks/useOpenLink";
import { openUrl } from "@lib/links/openUrl";
import { alert } from "@platform/alert";
import { WebView } from "@platform/WebView";
import type { WebViewProps } from "@platform/WebView.types";
import { useNavigation } from "@react-navigation/native";
import { completeLink, isUniversalLink, LINKING_PREFIXES } from "@routes/linking/urlToPath";
import { Linking } from "react-native";

const SYSTEM_LINK = /^(tel|mailto|maps|geo|sms):/;

const isAppLink = (url: string) =>
  /^https?:/i.test(url) ? isUniversalLink(url) : LINKING_PREFIXES.some((prefix) => url.startsWith(prefix));

const openInSystem = (url: string) =>
  Linking.openURL(url).catch((error) => alert(`Failed to open Link: ${error.message}`));

/** Shows a page that was given as text. Its links open as screens or outside the app, never in its place. */
export function ZelvorWebView(props: Omit<WebViewProps, "onLinkPress">) {
  const navigation = useNavigation();
  const openLink = useOpenLink(navigation);

  const processUrl = (link: string) => {
    // The second of two quick taps: the page is left already.
    if (!navigation.isFocused()) return;
    const url = completeLink(link);
    if (SYSTEM_LINK.test(url)) {
      void openInSystem(url);
    } else if (isAppLink(url)) {
      // What a mere path leads to opens above this page.
      if (!/^\/(?!\/)/.test(link) && navigation.canGoBack()) navigation.goBack();
      void openLink(url);
    } else {
      void openUrl(url);
    }
  };

  return <WebView {...props} onLinkPress={processUrl} />;
}
