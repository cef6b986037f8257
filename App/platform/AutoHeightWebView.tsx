import { Paths } from "expo-file-system";
import { useState } from "react";
import { Platform } from "react-native";
import type { AutoHeightWebViewComponent } from "./AutoHeightWebView.types";
import { WebView } from "./WebView";

/** A page that stands among the app's own texts can't be zoomed, and tells its height. */
const JOIN_SCREEN = `document.head.insertAdjacentHTML(
  "beforeend",
  '<meta name="viewport" content="width=device-width, user-scalable=no">',
);
new ResizeObserver(([{ target }]) =>
  ReactNativeWebView.postMessage(JSON.stringify({ height: target.offsetHeight })),
).observe(document.documentElement);
true;`;

/** Where the app's own fonts lie: a page gets no files but those beside its address. */
const baseUrl = Platform.OS === "android" ? "file:///android_asset/" : Paths.bundle.uri;

export const AutoHeightWebView: AutoHeightWebViewComponent = ({ html, width, onLinkPress }) => {
  const [height, setHeight] = useState(0);
  return (
    <WebView
      source={{ html, baseUrl }}
      injectedJavaScript={JOIN_SCREEN}
      onMessage={({ nativeEvent }) => setHeight((before) => heightIn(nativeEvent.data) ?? before)}
      onLinkPress={onLinkPress}
      scrollEnabled={false}
      // The text only; an empty page would flash white or grey.
      style={{ width, height, backgroundColor: "transparent" }}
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
