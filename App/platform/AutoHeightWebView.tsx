import { useState } from "react";
import type { AutoHeightWebViewComponent } from "./AutoHeightWebView.types";
import { WebView } from "./WebView";

const TELL_HEIGHT = `new ResizeObserver(([{ target }]) =>
  ReactNativeWebView.postMessage(JSON.stringify({ height: target.offsetHeight })),
).observe(document.documentElement);
true;`;

export const AutoHeightWebView: AutoHeightWebViewComponent = ({ html, width, onLinkPress, testID }) => {
  const [height, setHeight] = useState(0);
  return (
    <WebView
      source={{ html, baseUrl: "" }}
      originWhitelist={["*"]}
      injectedJavaScript={TELL_HEIGHT}
      onMessage={({ nativeEvent }) => setHeight((before) => heightIn(nativeEvent.data) ?? before)}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        if (isTopFrame === false || url.startsWith("about:")) return true;
        onLinkPress(url);
        return false;
      }}
      scrollEnabled={false}
      // The text only; an empty page would flash white or grey.
      style={{ width, height, backgroundColor: "transparent" }}
      testID={testID}
    />
  );
};

/** The page may have messages of its own. */
function heightIn(message: string): number | undefined {
  try {
    const height = JSON.parse(message)?.height;
    return Number.isFinite(height) ? height : undefined;
  } catch {
    return undefined;
  }
}
