import { noop } from "@lib/pure/noop";
import { inTime } from "@platform/inTime";
import { push } from "@platform/push";
import type { MessageCenterMessage, PushEvents } from "@platform/push.types";
import { AsyncStorageKeys, getAsyncStorageItem, setAsyncStorageItem, storage } from "@storage";
import { parseStored } from "@storage/storedObject";
import { useSyncExternalStore } from "react";
import { signedInCustomer } from "../clients/asker";

type Update = Partial<PushEvents["messagesUpdated"]>;

/** What was sent in this time was this customer's; `newest` is the last message that had come by then. */
type Stay = { customerId: string; after: number; until: number; newest: number };

/** Of a phone that goes from hand to hand the oldest messages show to nobody any more. */
const MOST_STAYS = 100;

/** The service's inbox belongs to the installation, and doesn't say whom a message was written to. */
let all: MessageCenterMessage[] | undefined;
let told: Update = {};
/** What of it is for whoever is here. */
let inbox: { update: Update; messages?: MessageCenterMessage[] } = { update: told };

let begunReads = 0;
let shownRead = 0;
const readers = new Set<() => void>();

const LONGEST_REFRESH = 15_000;

/** A stay that ends tomorrow was written by a clock that was wrong. */
const storedStays = () =>
  (parseStored<Stay[]>(getAsyncStorageItem(AsyncStorageKeys.inboxStays)) ?? []).map((stay) =>
    stay.until > Date.now() ? { ...stay, until: stay.newest } : stay,
  );

function show() {
  const stays = storedStays();
  const customer = signedInCustomer();
  const isOwn = ({ sentDate }: MessageCenterMessage) =>
    sentDate > (stays.at(-1)?.until ?? 0) ||
    stays.some((stay) => stay.customerId === customer && sentDate > stay.after && sentDate <= stay.until);

  const unreadOfOthers = all?.filter((message) => !message.isRead && !isOwn(message)).length ?? 0;
  const { messageUnreadCount: count } = told;
  inbox = {
    update: count === undefined ? {} : { messageUnreadCount: count - unreadOfOthers },
    messages: all?.filter(isOwn),
  };
  for (const read of readers) read();
}

storage.addOnValueChangedListener((key) => {
  if (key === AsyncStorageKeys.customerId || key === AsyncStorageKeys.isGuest) show();
});

/** Reads the messages as they are now, after an update of the service or for a screen that opens. */
export async function readInbox(update = told) {
  told = update;
  const read = ++begunReads;
  const messages = await push.messages().catch(() => all ?? []);
  if (read < shownRead) return;
  shownRead = read;
  all = messages;
  show();
}

export const useInbox = () => useSyncExternalStore(subscribe, () => inbox);

function subscribe(reader: () => void) {
  readers.add(reader);
  return () => void readers.delete(reader);
}

/** Whether there is such a message for whoever is here. One that isn't known yet is asked for first. */
export async function hasMessage(messageId: string) {
  const isThere = () => Boolean(inbox.messages?.some(({ id }) => id === messageId));
  await readInbox();
  if (isThere()) return true;
  await inTime(LONGEST_REFRESH, push.refreshMessages).catch(noop);
  await readInbox();
  return isThere();
}

/** Before a customer's session ends: what was sent until now stays theirs, also when it arrives later. */
export function leaveInbox() {
  const customerId = signedInCustomer();
  if (!customerId) return;
  const stays = storedStays();
  const last = stays.at(-1);
  const isBack = last?.customerId === customerId;
  const after = (isBack ? last.after : last?.until) ?? 0;
  // The phone's clock may be slow: what has come was sent.
  const newest = Math.max(0, ...(all ?? []).map(({ sentDate }) => sentDate));
  const until = Math.max(Date.now(), newest);
  const former = isBack ? stays.slice(0, -1) : stays;
  setAsyncStorageItem(
    AsyncStorageKeys.inboxStays,
    [...former, { customerId, after, until, newest }].slice(-MOST_STAYS),
  );
}
