import { json, oneOf, tableOf } from "@lib/pure/shapes";
import { createMMKV } from "react-native-mmkv";
import { fetchWithTimeout } from "./fetchWithTimeout";
import type { Push, PushEvents } from "./push.types";

/** A message as the sandbox sends it. */
type Sent = { id: string; title: string; body: string; deepLink?: string; html?: string; sentAt: string };

const CHANNEL = "browser";
/** Lasts as long as the page where a browser keeps nothing. */
const store = createMMKV({ id: "push" });
const HANDLED = "messages";

let sent: Sent[] = [];
/** What became of a message. Kept, since phones keep it too. */
const handled = json(tableOf(oneOf("read", "deleted")))(store.getString(HANDLED)) ?? {};
const listeners = new Map<keyof PushEvents, Set<(detail: never) => void>>();

/** A sandbox that starts anew counts its messages from one again. */
const keyOf = ({ id, sentAt }: Sent) => `${id} ${sentAt}`;
const inbox = () => sent.filter((message) => handled[keyOf(message)] !== "deleted");
const find = (messageId: string) => inbox().find(({ id }) => id === messageId);

/** The page of one message, which is read then. Rejects when there is none, or it can't be had. */
export async function openMessage(messageId: string) {
  if (!find(messageId)) await load();
  const message = find(messageId);
  if (!message) throw new Error("The message centre has no such message");
  handle(messageId, "read");
  return message.html ?? message.body;
}

export const push: Push = {
  async start() {
    emit("channelCreated", { channelId: CHANNEL });
    void follow(); // a slow answer must not hold up the app's start
  },
  isEnabled: async () => true,
  enable: async () => {},
  token: async () => CHANNEL,

  isAllowed: async () => allowed(),
  clearBadge() {},

  addTag() {},
  removeTag() {},
  identify() {},
  forgetContact() {},

  messages: async () =>
    inbox().map((message) => ({
      id: message.id,
      title: message.title,
      sentDate: Date.parse(message.sentAt),
      isRead: isRead(message),
    })),
  refreshMessages: load,
  markRead: async (messageId) => handle(messageId, "read"),
  deleteMessage: async (messageId) => handle(messageId, "deleted"),

  on(event, listener) {
    const own = listeners.get(event) ?? new Set();
    listeners.set(event, own.add(listener));
    return () => void own.delete(listener);
  },
};

const allowed = () => typeof Notification !== "undefined" && Notification.permission === "granted";

function handle(messageId: string, outcome: "read" | "deleted") {
  const message = find(messageId);
  if (message) handled[keyOf(message)] = outcome;
  store.set(HANDLED, JSON.stringify(handled));
  emitUpdate();
}

const isRead = (message: Sent) => handled[keyOf(message)] === "read";

export function emit<Event extends keyof PushEvents>(event: Event, detail: PushEvents[Event]) {
  for (const listener of listeners.get(event) ?? [])
    (listener as (detail: PushEvents[Event]) => void)(detail);
}

const emitUpdate = () =>
  emit("messagesUpdated", { messageUnreadCount: inbox().filter((message) => !isRead(message)).length });

/** Loads the messages, and follows those sent from then on. */
async function follow() {
  await loadQuietly();
  if (!process.env.EXPO_PUBLIC_SANDBOX || typeof EventSource === "undefined") return;
  const stream = new EventSource(`${process.env.EXPO_PUBLIC_SANDBOX}/sandbox/api/push/stream`);
  stream.onmessage = ({ data }) => receive(JSON.parse(data));
  // Once it's open again, for what was sent in between.
  stream.onerror = () => {
    stream.onopen = loadQuietly;
  };
}

/** When the service is out of reach, the message centre stays as it is. */
const loadQuietly = () => load().catch(() => {});

async function load() {
  if (!process.env.EXPO_PUBLIC_SANDBOX) return;
  const response = await fetchWithTimeout(`${process.env.EXPO_PUBLIC_SANDBOX}/sandbox/api/push/messages`);
  if (!response.ok) throw new Error(`The message centre answered ${response.status}`);
  sent = await response.json();
  emitUpdate();
}

function receive(message: Sent) {
  sent = [message, ...sent.filter(({ id }) => id !== message.id)];
  emitUpdate();
  if (!allowed()) return;
  const notification = new Notification(message.title, { body: message.body, tag: message.id });
  notification.onclick = () => {
    window.focus();
    if (message.deepLink) emit("deepLink", { deepLink: message.deepLink });
    else emit("displayMessages", { messageId: message.id });
  };
}
