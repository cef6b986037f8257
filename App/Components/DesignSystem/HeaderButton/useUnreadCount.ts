import { useMessageCenterCount } from "@domain/notifications/messageCenterCount";

/** The inbox's unread messages as a badge tells them; nothing when there are none. */
export function useUnreadCount() {
  const { messageUnreadCount } = useMessageCenterCount();
  if (!messageUnreadCount) return undefined;
  return messageUnreadCount > 99 ? "99+" : messageUnreadCount;
}
