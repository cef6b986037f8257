import { Linking } from "react-native";
import type { PushMessageViewComponent } from "./PushMessageView.types";
import { messagePage } from "./push.web";
import { WebView } from "./WebView";

const STYLE = "<style>body{font:16px/1.5 system-ui,sans-serif;margin:24px;color:#181818}</style>";

export const PushMessageView: PushMessageViewComponent = ({ messageId, style }) => (
  <WebView
    source={{ html: `${STYLE}${messagePage(messageId) ?? ""}` }}
    style={style}
    onShouldStartLoadWithRequest={({ url }) => {
      Linking.openURL(url);
      return false;
    }}
  />
);
