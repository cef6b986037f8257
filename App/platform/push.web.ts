import type { Push, PushEvents, PushMessage } from "./push.types";

/** A message as the sandbox sends it. */
type Sent = { id: string; title: string; body: string; deepLink?: string; html?: string; sentAt: string };

const CHANNEL = "browser";

let sent: Sent[] = [];
const read = new Set<string>();
const deleted = new Set<string>();
const listeners = new Map<keyof PushEvents, Set<(detail: never) => void>>();

const inbox = () => sent.filter(({ id }) => !deleted.has(id));

/** The page of one message, for the message view. */
export const messagePage = (messageId: string) => {
  const message = sent.find(({ id }) => id === messageId);
  return message && (message.html ?? message.body);
};

export const push: Push = {
  async start() {
    emit("channelCreated", { channelId: CHANNEL });
    await connect();
  },
  isEnabled: async () => true,
  enable: async () => {},
  token: async () => CHANNEL,

  isAllowed: async () => allowed(),
  /** A page can't open the browser's settings, but it can ask as long as the user hasn't decided. */
  async openSettings() {
    if (typeof Notification !== "undefined") await Notification.requestPermission();
  },
  clearBadge() {},

  addTag() {},
  removeTag() {},
  identify() {},
  forgetContact() {},

  async messages() {
    await connect();
    return inbox().map(
      ({ id, title, sentAt }): PushMessage => ({
        id,
        title,
        sentDate: Date.parse(sentAt),
        isRead: read.has(id),
      }),
    );
  },
  async refreshMessages() {
    await load();
  },
  async markRead(messageId) {
    read.add(messageId);
    emitUpdate();
  },
  async deleteMessage(messageId) {
    deleted.add(messageId);
    emitUpdate();
  },

  on(event, listener) {
    const own = listeners.get(event) ?? new Set();
    listeners.set(event, own.add(listener));
    return () => void own.delete(listener);
  },
};

const allowed = () => typeof Notification !== "undefined" && Notification.permission === "granted";

function emit<Event extends keyof PushEvents>(event: Event, detail: PushEvents[Event]) {
  for (const listener of listeners.get(event) ?? [])
    (listener as (detail: PushEvents[Event]) => void)(detail);
}

const emitUpdate = () =>
  emit("messagesUpdated", { messageUnreadCount: inbox().filter(({ id }) => !read.has(id)).length });

let connecting: Promise<void> | undefined;

/** Loads the messages once, and follows those sent from then on. */
function connect() {
  connecting ??= load().then(() => {
    if (!process.env.EXPO_PUBLIC_SANDBOX || typeof EventSource === "undefined") return;
    const stream = new EventSource(`${process.env.EXPO_PUBLIC_SANDBOX}/sandbox/api/push/stream`);
    stream.onmessage = ({ data }) => receive(JSON.parse(data));
  });
  return connecting;
}

async function load() {
  if (!process.env.EXPO_PUBLIC_SANDBOX) return;
  try {
    const response = await fetch(`${process.env.EXPO_PUBLIC_SANDBOX}/sandbox/api/push/messages`);
    if (!response.ok) return;
    sent = await response.json();
    emitUpdate();
  } catch {
    // Not reachable: the message centre stays as it is.
  }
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
