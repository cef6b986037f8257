import { type EnvironmentValues, getEnvironmentValues } from "@config/appConfig";
import { markAsApp } from "@domain/webSession/cookies";
import { isStorefront } from "@domain/webSession/isStorefront";
import { storefrontCredential } from "@domain/webSession/storefrontCredential";
import { useHideHeaderWebviewCookie } from "@domain/webSession/useHideHeaderWebviewCookie";
import { useWebCookies } from "@domain/webSession/useWebCookies";
import tw from "@lib/pure/tailwind";
import { WebView } from "@platform/WebView";
import type { WebViewHandle, WebViewProps } from "@platform/WebView.types";
import { useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import { View } from "react-native";
import type { Edge } from "react-native-safe-area-context";
import { Loader } from "../DesignSystem/Loader/Loader";
import { LoadFailure } from "../DesignSystem/LoadFailure/LoadFailure";
import ScreenView from "../DesignSystem/ScreenView/ScreenView";
import { styleScript } from "./styleScript";

type PageProps = Pick<
  WebViewProps,
  "injectedJavaScript" | "onNavigationStateChange" | "onShouldStartLoadWithRequest"
> & {
  /** Opens the page without the shopper's session. */
  skipSessionCookie?: boolean;
  /** The page is about the shopper: without the session it would say that the bag is empty, or ask for a sign-in. */
  needsSession?: boolean;
  safeEdges?: Edge[];
  handleWebViewMessage?: WebViewProps["onMessage"];
  /** The page could not be had: no network, no answer, an answer without the page, or no session for it. */
  handleError?: () => void;
};

type CustomWebViewProps = PageProps & {
  /** A page of the environment's address table, before `url`. */
  urlKey?: keyof EnvironmentValues["urls"];
  url?: string;
};

/** A page of the storefront inside the app, which knows the app's shopper. */
export function CustomWebView({ urlKey, url, ...props }: CustomWebViewProps) {
  const [attempt, setAttempt] = useState(0);
  const address = urlKey ? getEnvironmentValues().urls[urlKey] : url;
  if (!address)
    throw new Error(urlKey ? `url ${urlKey} not found in AppConfig` : "urlKey or url is required");
  // Another try begins afresh, with the session as it is then: what was sent from a page is never sent again.
  const retry = () => setAttempt(attempt + 1);
  return <Page key={`${attempt} ${address}`} address={address} onRetry={retry} {...props} />;
}

function Page({
  address,
  skipSessionCookie,
  needsSession = false,
  safeEdges = ["bottom"],
  injectedJavaScript = "",
  onRetry,
  ...props
}: PageProps & { address: string; onRetry: () => void }) {
  const webView = useRef<WebViewHandle>(null);
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  /** Where the page is, or is about to go. */
  const [location, setLocation] = useState(address);
  const session = useWebCookies(address, skipSessionCookie);
  const header = useHideHeaderWebviewCookie(address);

  const addStyle = () => webView.current?.injectJavaScript(styleScript);
  const fail = () => {
    setFailed(true);
    props.handleError?.();
  };
  const isWithheld = [session, header].some(({ ready, hasFailed }) => hasFailed && !ready);
  const lacksSession = isWithheld || (needsSession && session.hasFailed);
  const failWithoutSession = useEffectEvent(fail);
  useLayoutEffect(() => {
    if (lacksSession) failWithoutSession();
  }, [lacksSession]);

  if (hasFailed || lacksSession) {
    return (
      <ScreenView safeEdges={safeEdges} containerClassName="bg-white">
        <LoadFailure onRetry={onRetry} />
      </ScreenView>
    );
  }
  return (
    <ScreenView safeEdges={safeEdges} containerClassName="bg-white">
      {session.ready && header.ready && (
        <WebView
          ref={webView}
          source={{ uri: address }}
          isOwnPage={isStorefront(address)}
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
          onError={fail}
          onHttpError={(event) => {
            if (isNoPage(event.nativeEvent.statusCode)) fail();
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

/** A session that has ended or a broken server. What the shop refuses otherwise, its own page explains. */
const isNoPage = (status: number) => status === 401 || status >= 500;
