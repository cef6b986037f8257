import type { PushMessageViewComponent } from "./PushMessageView.types";
import { vendor } from "./vendor";

const airship = vendor((): typeof import("@ua/react-native-airship") => require("@ua/react-native-airship"));

export const PushMessageView: PushMessageViewComponent = (props) => {
  const MessageView = airship()?.MessageView;
  return MessageView ? <MessageView {...props} /> : null;
};
