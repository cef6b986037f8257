/*
 * Mounts the push library's message view only after the service has answered that it is flying;
 * until then, and after a no, it renders nothing.
 */
import { useEffect, useEffectEvent, useState } from "react";
import type { PushMessageViewComponent } from "./PushMessageView.types";
import { vendor } from "./vendor";

const airship = vendor("RNAirship", (): typeof import("@ua/react-native-airship") =>
  require("@ua/react-native-airship"),
);

export const PushMessageView: PushMessageViewComponent = (props) => {
  const [isFlying, setFlying] = useState(false);
  const fail = useEffectEvent(props.onLoadError);

  // Before the service has taken off, Android's view ends the app.
  useEffect(() => {
    // Without the library the answer counts as no; that and a rejected question both end in
    // `fail`.
    const asked = airship()?.default.isFlying() ?? Promise.resolve(false);
    asked.then((answer) => (answer ? setFlying(true) : fail()), fail);
  }, []);

  const MessageView = isFlying && airship()?.MessageView;
  return MessageView ? <MessageView {...props} /> : null;
};
