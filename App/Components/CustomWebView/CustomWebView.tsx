import { type EnvironmentValues, getEnvironmentValues } from "@config/appConfig";
import { markAsApp } from "@domain/webSession/cookies";
import { storefrontCredential } from "@domain/webSession/storefrontCredential";
import { useHideHeaderWebviewCookie } from "@domain/webSession/useHideHeaderWebviewCookie";
import { useWebCookies } from "@domain/webSession/useWebCookies";
import tw from "@lib/tailwind";
import { WebView } from "@platform/WebView";
import type { WebViewHandle, WebViewProps } from "@platform/WebView.types";
import { useRef, useState } from "react";
import { View } from "react-native";
import type { Edge } from "react-native-safe-area-context";
import { Loader } from "../DesignSystem/Loader/Loader";
import ScreenView from "../DesignSystem/ScreenView/ScreenView";
import { styleScript } from "./styleScript";

type PageProps = Pick<
  WebViewProps,
  "injectedJavaScript" | "onNavigationStateChange" | "onShouldStartLoadWithRequest"
> & {
  /** Opens the page without the shopper's session. */
  skipSessionCookie?: boolean;
  safeEdges?: Edge[];
  handleWebViewMessage?: WebViewProps["onMessage"];
  handleError?: WebViewProps["onError"];
};

type CustomWebViewProps = PageProps & {
  /** A page of the environment's address table, before `url`. */
  urlKey?: keyof EnvironmentValues["urls"];
  url?: string;
};

/** A page of the storefront inside the app, which knows the app's shopper. */
export function CustomWebView({ urlKey, url, ...props }: CustomWebViewProps) {
  const address = urlKey ? getEnvironmentValues().urls[urlKey] : url;
  if (!address)
    throw new Error(urlKey ? `url ${urlKey} not found in AppConfig` : "urlKey or url is required");
  return <Page key={address} address={address} {...props} />;
}

function Page({
  address,
  skipSessionCookie,
  safeEdges = ["bottom"],
  injectedJavaScript = "",
  ...props
}: PageProps & { address: string }) {
  const webView = useRef<WebViewHandle>(null);
  const [isLoading, setLoading] = useState(true);
  /** Where the page is, or is about to go. */
  const [location, setLocation] = useState(address);
  const session = useWebCookies(address, skipSessionCookie);
  const header = useHideHeaderWebviewCookie(address);

  const addStyle = () => webView.current?.injectJavaScript(styleScript);

  return (
    <ScreenView safeEdges={safeEdges} containerClassName="bg-white">
      {session.ready && header.ready && (
        <WebView
          ref={webView}
          source={{ uri: address }}
          style={tw`flex-1`}
          javaScriptEnabled
          thirdPartyCookiesEnabled
          sharedCookiesEnabled
          webviewDebuggingEnabled={false}
          basicAuthCredential={storefrontCredential(location)}
          injectedJavaScript={`${injectedJavaScript}\n;${styleScript}`}
          onLoad={() => {
            setLoading(false);
            addStyle();
          }}
          onError={(event) => {
            setLoading(false);
            props.handleError?.(event);
          }}
          onMessage={(event) => {
            if (event.nativeEvent.data === "injectCSS") addStyle();
            props.handleWebViewMessage?.(event);
          }}
          onShouldStartLoadWithRequest={(request) => {
            if (request.url.startsWith("https:")) markAsApp(request.url).catch(() => undefined);
            const isAllowed = props.onShouldStartLoadWithRequest?.(request) ?? true;
            if (isAllowed && request.isTopFrame !== false) setLocation(request.url);
            return isAllowed;
          }}
          onNavigationStateChange={props.onNavigationStateChange}
        />
      )}
      {isLoading && (
        <View style={tw`absolute inset-0 items-center justify-center`} pointerEvents="none">
          <Loader />
        </View>
      )}
    </ScreenView>
  );
}
