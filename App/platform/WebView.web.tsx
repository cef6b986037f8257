/*
 * Shows a page in a sandboxed iframe and gives it the handle and callbacks of the native web view.
 * The history hook says what stands in the frame, a text or an address. What the page tells comes
 * in through one window listener: followed links go to the history, a notice of arrival ends the
 * silence and shows the page, and other texts go to the app. The silence hook is given the means
 * to report a page that doesn't answer.
 */
import { type CSSProperties, useEffect, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { WebViewComponent } from "./WebView.types";
import { inject, readNotice, withBridge } from "./webFrame/bridge";
import { event } from "./webFrame/events";
import { useFrameHistory } from "./webFrame/useFrameHistory";
import { useSilence } from "./webFrame/useSilence";

const SANDBOX = "allow-scripts allow-forms allow-popups allow-modals";

export const WebView: WebViewComponent = ({ ref, ...props }) => {
  "use no memo"; // the frame's history and its silence know each other
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoading, setLoading] = useState(true);
  /** What the page calls itself. */
  const [name, setName] = useState<string>();

  /** Any other way to a page would be one more step for the browser's back button. */
  const replace = (url: string) => {
    // `silence` is declared further down because it needs the address that the history gives, and
    // the history needs this function. It may therefore run only once the render is past that
    // declaration.
    silence.begin();
    // The address is quoted as a script's string: a quotation mark in it becomes \" and can't end
    // the string early.
    inject(frame.current, `location.replace(${JSON.stringify(url)})`);
  };
  const history = useFrameHistory(props, replace);
  const { html, address } = history;
  // A mere path such as "/bolsa" is readable, being resolved against the app's own address. The
  // iframe is rendered only if this holds, since `hostOf` and `isForeign` would throw on anything
  // else.
  const isReadable = !address || URL.canParse(address, location.href);
  const silence = useSilence({
    isOwnPage: props.isOwnPage,
    isReadable,
    fail: () => props.onError?.(event({ url: address, description: "The page doesn't answer" })),
  });

  // Without a dependency list the handle is made anew at each render, so its methods belong to the
  // current history.
  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => inject(frame.current, script),
    goBack: history.goBack,
    stopLoading: history.stop,
    reload: () => inject(frame.current, "location.reload()"),
  }));

  const showPage = () => {
    setLoading(false);
    props.onLoad?.(event({ url: address ?? "" }));
  };

  // Subscribed again after each render: the listener uses the props, history and silence of that
  // render, and an older one would call outdated callbacks.
  useEffect(() => {
    const receive = ({ source: sender, data }: MessageEvent) => {
      const page = frame.current?.contentWindow;
      // Any window may post to this one, so only the frame's own is heard. Without a frame there
      // is no page to compare with, and nothing is taken.
      if (!page || sender !== page || typeof data !== "string") return;
      const { type, url, title } = readNotice(data);
      if (type === "follow") history.follow(url);
      else if (type === "navigation") {
        silence.end();
        setName(title);
        showPage(); // its pictures may take longer
        const former = history.arrive(url);
        // `replace` may be called on a window of another origin too, and adds no step to the
        // browser's history.
        if (former) page.location.replace(former);
      } else props.onMessage?.(event({ data, url: history.shownUrl() }));
    };
    window.addEventListener("message", receive);
    return () => window.removeEventListener("message", receive);
  });

  const loaded = () => {
    // At each load, not just the first: a new document knows nothing of what was injected into the
    // one before.
    if (props.injectedJavaScript) inject(frame.current, props.injectedJavaScript);
    if (silence.hear()) showPage();
  };

  return (
    <View style={[styles.fill, props.style]} testID={props.testID}>
      {(html !== undefined || address) && isReadable && (
        <iframe
          key={html === undefined ? address : "text"}
          ref={frame}
          title={props.accessibilityLabel ?? "web"}
          aria-label={name ?? (props.accessibilityLabel ? undefined : hostOf(address))}
          style={silence.isSilent ? silentStyle : frameStyle}
          sandbox={isForeign(address) ? `${SANDBOX} allow-same-origin` : SANDBOX}
          allowFullScreen={props.allowsFullscreenVideo}
          {...(html === undefined ? { src: address } : { srcDoc: withBridge(html) })}
          onLoad={loaded}
        />
      )}
      {isLoading && props.startInLoadingState && props.renderLoading?.()}
    </View>
  );
};

/** What a page that tells nothing of itself is called. */
const hostOf = (address?: string) => (address ? new URL(address, location.href).hostname : undefined);

/** A page of another origin may be itself; one of ours could then reach out of its frame. */
const isForeign = (address?: string) =>
  address !== undefined && new URL(address, location.href).origin !== location.origin;

const frameStyle: CSSProperties = { border: 0, width: "100%", height: "100%" };
/** Most pages tell within this delay: they don't flicker. */
const silentStyle: CSSProperties = { ...frameStyle, visibility: "hidden", transition: "visibility 0s 0.1s" };
const styles = StyleSheet.create({ fill: { flex: 1, overflow: "hidden" } });
