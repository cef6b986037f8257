/*
 * Fetches a message's HTML by its id and shows it in a WebView behind a style of its own. Until
 * the HTML is there it renders nothing. What the page then asks to load goes to `follow`, which
 * closes the message, opens a web address outside or emits a deep link.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { Linking } from "react-native";
import type { PushMessageViewComponent } from "./PushMessageView.types";
import { emit, openMessage } from "./push.web";
import { WebView } from "./WebView";

const STYLE =
  "<style>body{font:16px/1.5 system-ui,sans-serif;max-width:512px;margin:auto;padding:24px;color:#181818}a{color:inherit}</style>";

export const PushMessageView: PushMessageViewComponent = ({ messageId, onClose, onLoadError, ...props }) => {
  const [page, setPage] = useState<string>();
  const fail = useEffectEvent(onLoadError);

  useEffect(() => {
    let isCurrent = true;
    openMessage(messageId).then(
      (html) => isCurrent && setPage(html),
      () => isCurrent && fail(),
    );
    return () => {
      // An answer that comes after a change of message or after unmounting must neither show nor
      // report a failure.
      isCurrent = false;
    };
  }, [messageId]);

  const follow = (url: string) => {
    if (url === "uairship://close") onClose();
    else if (/^https?:/.test(url)) void Linking.openURL(url);
    else emit("deepLink", { deepLink: url });
  };

  if (page === undefined) return null;
  return (
    <WebView
      source={{ html: `${STYLE}${page}` }}
      accessibilityLabel={props["aria-label"]}
      style={props.style}
      onShouldStartLoadWithRequest={({ url }) => {
        follow(url);
        return false;
      }}
    />
  );
};
