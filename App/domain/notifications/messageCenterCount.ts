import type { PushEvents } from "@platform/push.types";
import { readInbox, useInbox } from "./inbox";

/** An update with the same count is news too: messages may have changed. */
export const setMessageCenterCount = (update: PushEvents["messagesUpdated"]) => readInbox(update);

/** What the push service last told about its message centre, without the messages of others. */
export const useMessageCenterCount = () => useInbox().update;
