import type { PushEvents } from "@platform/push.types";
import { useSyncExternalStore } from "react";

type Update = PushEvents["messagesUpdated"];

let latest: Partial<Update> = {};
const readers = new Set<() => void>();

export function setMessageCenterCount(update: Update) {
  latest = { ...update }; // an update with the same count is news too: messages may have changed
  for (const read of readers) read();
}

/** What the push service last told about its message centre. */
export const useMessageCenterCount = () => useSyncExternalStore(subscribe, () => latest);

function subscribe(reader: () => void) {
  readers.add(reader);
  return () => void readers.delete(reader);
}
