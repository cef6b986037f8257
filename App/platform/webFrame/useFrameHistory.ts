import { useRef, useState } from "react";
import type { WebViewProps } from "../WebView.types";
import { navigation } from "./events";

type Ways = Pick<
  WebViewProps,
  "source" | "onLinkPress" | "onShouldStartLoadWithRequest" | "onNavigationStateChange"
>;

/** Where the reader of a frame is and was. `replace` leads the page in it to another address. */
export function useFrameHistory(
  { source, onLinkPress, onShouldStartLoadWithRequest, onNavigationStateChange }: Ways,
  replace: (url: string) => void,
) {
  /** Where the reader went from a page that was given as text. */
  const [followed, setFollowed] = useState<string>();
  /** The address that the frame is about to open. */
  const next = useRef<string>(undefined);
  /** The page that the frame told last, of those that began with `address`. */
  const shown = useRef<{ address?: string; url: string; previous?: string }>(undefined);

  const html = source && "html" in source && !followed ? source : undefined;
  const address = followed ?? (source && "uri" in source ? source.uri : undefined);
  const isRefused = (url: string) => onShouldStartLoadWithRequest?.(navigation(url, true)) === false;

  return {
    html: html?.html,
    address,
    shownUrl: () => shown.current?.url ?? "",

    /** The reader has tapped a link. */
    follow(link: string) {
      const url = html?.baseUrl ? new URL(link, html.baseUrl).href : link;
      if (onLinkPress) return onLinkPress(url);
      if (isRefused(url)) return;
      next.current = url;
      onNavigationStateChange?.(navigation(url, true));
      const open = html ? setFollowed : replace;
      if (next.current && /^https?:/.test(url)) open(url);
      next.current = undefined;
    },

    /** The frame tells where it went only when it is there. Gives the page to go back to, when it may not stay. */
    arrive(url: string) {
      const before = shown.current?.address === address ? shown.current?.url : undefined;
      if (before && before !== url && isRefused(url)) return before;
      shown.current = { address, url, previous: before === url ? shown.current?.previous : before };
      onNavigationStateChange?.(navigation(url, false));
    },

    goBack() {
      if (next.current) next.current = undefined;
      else if (followed) setFollowed(undefined);
      else if (shown.current?.previous) replace(shown.current.previous);
    },
    stop() {
      next.current = undefined;
    },
  };
}
