import { type CSSProperties, useRef } from "react";
import { View } from "react-native";
import type { AutoHeightWebViewComponent } from "./AutoHeightWebView.types";

/** The page runs no scripts, so it may be of our own origin: that's how its height and our fonts are reached. */
export const AutoHeightWebView: AutoHeightWebViewComponent = ({ html, title, width, onLinkPress }) => {
  const frame = useRef<HTMLIFrameElement>(null);

  const loaded = () => {
    const page = frame.current?.contentDocument;
    if (!page) return;
    new ResizeObserver(() => {
      if (frame.current) frame.current.style.height = `${page.documentElement.offsetHeight}px`;
    }).observe(page.documentElement);
    page.addEventListener("click", (event) => {
      const href = (event.target as Element).closest("a")?.getAttribute("href");
      if (typeof href !== "string") return;
      event.preventDefault();
      // The browser would look for a place in the text at the app's own address, and open the app there.
      if (/^(#|$)/.test(href)) page.getElementById(href.slice(1))?.scrollIntoView();
      else onLinkPress(href);
    });
  };

  return (
    <View style={{ width }}>
      <iframe
        ref={frame}
        title={title}
        sandbox="allow-same-origin"
        srcDoc={html}
        onLoad={loaded}
        scrolling="no"
        style={frameStyle}
      />
    </View>
  );
};

const frameStyle: CSSProperties = { display: "block", border: 0, width: "100%", height: 0 };
