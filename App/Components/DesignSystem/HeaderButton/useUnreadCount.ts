import { use } from "react";
import { Surroundings } from "../Surroundings/Surroundings";

/** The inbox's unread messages as a badge tells them; nothing when there are none. */
export function useUnreadCount() {
  const { unreadCount } = use(Surroundings);
  if (!unreadCount) return undefined;
  return unreadCount > 99 ? "99+" : unreadCount;
}
