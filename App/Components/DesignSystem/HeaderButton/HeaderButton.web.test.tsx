/*
 * Renders the bell and changes the message count while it is mounted, collecting what its badge
 * shows.
 */
import { setMessageCenterCount } from "@domain/notifications/messageCenterCount";
import "@locales/i18n";
import { KitSurroundings } from "@navigation/KitSurroundings";
import { act, render, screen } from "@testing-library/react";
import { HeaderButton } from "./HeaderButton";

test("the bell counts the unread messages", async () => {
  render(<HeaderButton variant="notification" />, { wrapper: KitSurroundings });
  const bell = screen.getByRole("button");
  // Read before a count is set, so four counts give five entries: 99 stays, 100 becomes 99+, 0
  // removes the badge.
  const shown: (string | null)[] = [bell.textContent];
  for (const messageUnreadCount of [7, 99, 100, 0]) {
    await act(async () => setMessageCenterCount({ messageUnreadCount }));
    shown.push(bell.textContent);
  }
  expect(shown).toEqual(["", "7", "99", "99+", ""]);
});
