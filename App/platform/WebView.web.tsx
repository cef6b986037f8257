import { type CSSProperties, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { WebViewComponent, WebViewProps } from "./WebView.types";

/** Gives a page of ours what a phone's web view gives it. The sandbox's pages bring the same by themselves. */
const BRIDGE = `<script>(() => {
  const tell = (text) => parent.postMessage(text, "*");
  window.ReactNativeWebView = { postMessage: tell };
  addEventListener("message", (event) => {
    if (event.source !== parent || event.data?.type !== "inject") return;
    event.stopImmediatePropagation();
    const script = document.createElement("script");
    script.textContent = event.data.script;
    document.head.append(script);
  });
  addEventListener("click", (event) => {
    const href = event.target.closest("a[href]")?.getAttribute("href");
    if (href === undefined || /^javascript:/i.test(href) || event.defaultPrevented) return;
    event.preventDefault();
    if (!/^(#|$)/.test(href)) return tell(JSON.stringify({ type: "follow", url: href }));
    // The browser would look for the place at the app's own address, and open the app there.
    (document.getElementById(href.slice(1)) ?? document.documentElement).scrollIntoView();
  });
})();</script>`;

/** How long a page of ours may take to tell that it's there: from the request, and once the frame has something. */
const PATIENCE = { request: 30_000, load: 1000 };

const SANDBOX = "allow-scripts allow-forms allow-popups allow-modals";

export const WebView: WebViewComponent = ({ ref, source, ...props }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoading, setLoading] = useState(true);
  /** Where the reader went from a page that was given as text. */
  const [followed, setFollowed] = useState<string>();
  /** The address that the frame is about to open. */
  const next = useRef<string>(undefined);
  /** The page that the frame told last, of those that began with `address`. */
  const shown = useRef<{ address?: string; url: string; previous?: string }>(undefined);

  /** Runs while a page of ours hasn't told yet that it's there. */
  const silence = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** The frame shows something that tells nothing: the browser's or a server's own words about a failure. */
  const [isSilent, setSilent] = useState(false);

  const html = source && "html" in source && !followed ? source : undefined;
  const address = followed ?? (source && "uri" in source ? source.uri : undefined);
  const isReadable = !address || URL.canParse(address, location.href);

  const inject = (script: string) =>
    frame.current?.contentWindow?.postMessage({ type: "inject", script }, "*");

  const fail = () => props.onError?.(event({ url: address, description: "The page doesn't answer" }));
  const expectPage = (patience: number) => {
    if (!props.isOwnPage) return;
    clearTimeout(silence.current);
    silence.current = setTimeout(fail, patience);
  };
  const begin = useEffectEvent((canOpen: boolean) => (canOpen ? expectPage(PATIENCE.request) : fail()));
  useEffect(() => {
    begin(isReadable);
    return () => clearTimeout(silence.current);
  }, [isReadable]);

  /** Any other way to a page would be one more step for the browser's back button. */
  const replace = (url: string) => {
    expectPage(PATIENCE.request);
    inject(`location.replace(${JSON.stringify(url)})`);
  };

  useImperativeHandle(ref, () => ({
    injectJavaScript: inject,
    goBack() {
      if (next.current) next.current = undefined;
      else if (followed) setFollowed(undefined);
      else if (shown.current?.previous) replace(shown.current.previous);
    },
    stopLoading() {
      next.current = undefined;
    },
    reload: () => inject("location.reload()"),
  }));

  useEffect(() => {
    const receive = ({ source: sender, data }: MessageEvent) => {
      if (!frame.current || sender !== frame.current.contentWindow || typeof data !== "string") return;
      const { type, url } = readNotice(data);
      if (type === "follow") follow(html?.baseUrl ? new URL(url, html.baseUrl).href : url);
      else if (type === "navigation") arrive(url);
      else props.onMessage?.(event({ data, url: shown.current?.url ?? "" }));
    };
    const follow = (url: string) => {
      if (props.onLinkPress) return props.onLinkPress(url);
      if (props.onShouldStartLoadWithRequest?.(state(url, true)) === false) return;
      next.current = url;
      props.onNavigationStateChange?.(state(url, true));
      const open = html ? setFollowed : replace;
      if (next.current && /^https?:/.test(url)) open(url);
      next.current = undefined;
    };
    // A frame tells where it went only when it is there.
    const arrive = (url: string) => {
      clearTimeout(silence.current);
      silence.current = undefined;
      showPage(); // its pictures may take longer
      const before = shown.current?.address === address ? shown.current?.url : undefined;
      if (before && before !== url && props.onShouldStartLoadWithRequest?.(state(url, true)) === false) {
        frame.current?.contentWindow?.location.replace(before);
        return;
      }
      shown.current = { address, url, previous: before === url ? shown.current?.previous : before };
      props.onNavigationStateChange?.(state(url, false));
    };
    window.addEventListener("message", receive);
    return () => window.removeEventListener("message", receive);
  });

  const showPage = () => {
    setLoading(false);
    setSilent(false);
    props.onLoad?.(event({ url: address ?? "" }));
  };
  const loaded = () => {
    if (props.injectedJavaScript) inject(props.injectedJavaScript);
    if (!silence.current) return showPage();
    setSilent(true);
    expectPage(PATIENCE.load);
  };

  return (
    <View style={[styles.fill, props.style]} testID={props.testID}>
      {(html || address) && isReadable && (
        <iframe
          key={html ? "text" : address}
          ref={frame}
          title={props.accessibilityLabel ?? "web"}
          style={isSilent ? silentStyle : frameStyle}
          sandbox={isForeign(address) ? `${SANDBOX} allow-same-origin` : SANDBOX}
          allowFullScreen={props.allowsFullscreenVideo}
          {...(html ? { srcDoc: withBridge(html.html) } : { src: address })}
          onLoad={loaded}
        />
      )}
      {isLoading && props.startInLoadingState && props.renderLoading?.()}
    </View>
  );
};

/** A page of another origin may be itself; one of ours could then reach out of its frame. */
const isForeign = (address?: string) =>
  address !== undefined && new URL(address, location.href).origin !== location.origin;

function withBridge(html: string) {
  const start = /<head[^>]*>/i.exec(html) ?? /^\s*(<!doctype[^>]*>)?/i.exec(html);
  const end = start ? start.index + start[0].length : 0;
  return html.slice(0, end) + BRIDGE + html.slice(end);
}

function readNotice(text: string): { type?: string; url: string } {
  try {
    const notice = JSON.parse(text);
    if (typeof notice?.url === "string") return notice;
  } catch {
    // Any text may come from a page.
  }
  return { url: "" };
}

type Request = Parameters<NonNullable<WebViewProps["onShouldStartLoadWithRequest"]>>[0];

const state = (url: string, loading: boolean): Request => ({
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
const event = <Event,>(nativeEvent: object) => ({ nativeEvent }) as Event;

const frameStyle: CSSProperties = { border: 0, width: "100%", height: "100%" };
/** Most pages tell within this delay: they don't flicker. */
const silentStyle: CSSProperties = { ...frameStyle, visibility: "hidden", transition: "visibility 0s 0.1s" };
const styles = StyleSheet.create({ fill: { flex: 1, overflow: "hidden" } });
