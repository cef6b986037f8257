import { push } from "@platform/push";
import type { MessageCenterMessage } from "@platform/push.types";
import { useEffect, useState } from "react";
import { useMessageCenterCount } from "./messageCenterCount";

/** The message centre's messages as they are now. Nothing until they have been read. */
export function useMessages() {
  const update = useMessageCenterCount();
  const [messages, setMessages] = useState<MessageCenterMessage[]>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each update may have changed them
  useEffect(() => {
    let isCurrent = true;
    push.messages().then(
      (latest) => isCurrent && setMessages(latest),
      () => isCurrent && setMessages((known) => known ?? []),
    );
    return () => {
      isCurrent = false;
    };
  }, [update]);

  return messages;
}
