export type MessageCenterMessage = { id: string; title: string; sentDate: number; isRead: boolean };

export type PushEvents = {
  /** The messages or their read marks have changed. */
  messagesUpdated: { messageUnreadCount: number };
  channelCreated: { channelId: string };
  /** A notification with a link was tapped. */
  deepLink: { deepLink: string };
  /** A notification that belongs to the message centre, or to one message there, was tapped. */
  displayMessages: { messageId?: string };
};

/** While the service isn't started, reads give nothing and the rest does nothing. */
export type Push = {
  start(credentials: { appKey: string; appSecret: string }): Promise<void>;
  /** Whether the app wants notifications; whether the user allows them is `isAllowed`. */
  isEnabled(): Promise<boolean>;
  /** Asks the user, keeps the number of unread messages on the app's icon, leaves messages to our inbox. */
  enable(): Promise<void>;
  token(): Promise<string | undefined>;

  isAllowed(): Promise<boolean>;
  clearBadge(): void;

  /** Tags and contact tell the service whom to address. Nobody waits for them. */
  addTag(tag: string): void;
  removeTag(tag: string): void;
  identify(customerId: string): void;
  forgetContact(): void;

  /** Newest first. */
  messages(): Promise<MessageCenterMessage[]>;
  /** Rejects when the service is out of reach. */
  refreshMessages(): Promise<void>;
  markRead(messageId: string): Promise<void>;
  deleteMessage(messageId: string): Promise<void>;

  /** Returns the way to stop listening. */
  on<Event extends keyof PushEvents>(event: Event, listener: (detail: PushEvents[Event]) => void): () => void;
};
