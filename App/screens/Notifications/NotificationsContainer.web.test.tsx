/*
 * Drives the notification list and the message screen against a sandbox push service. A message
 * put into the sandbox world reaches the app's store through `push.refreshMessages`, so tests
 * send, refresh and then read the rendered page. The store outlives a single test, which is why it
 * is emptied and refreshed before each one.
 */
import "../../../scripts/jest/spanish";
import { airshipService } from "@domain/notifications/airship";
import { useMessageCenterCount } from "@domain/notifications/messageCenterCount";
import { clearStoredData } from "@domain/session";
import { noop } from "@lib/pure/noop";
import { delay } from "@lib/pure/promises";
import en from "@locales/en.json";
import i18n from "@locales/i18n";
import { push } from "@platform/push";
import { Routes } from "@routes/RootNavigation";
import { act, fireEvent, renderHook, screen, waitFor } from "@testing-library/react";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { InboxMessageContainer } from "../InboxMessage/InboxMessageContainer";
import { NotificationsContainer } from "./NotificationsContainer";

// Merges deeply but without overwriting existing keys; some buttons below, such as "Delete", are
// found by their English names.
i18n.addResourceBundle("en", "translation", en, true);

let sandbox: ReturnType<typeof openSandbox>;

const press = async (name: string) => fireEvent.click(await screen.findByRole("button", { name }));
const row = (title: string) => screen.findByText(title);
/**
 * An emptied list gives [] here instead of throwing, so it can be compared like any other.
 */
const titles = () => screen.queryAllByTestId("notification-item").map((item) => item.textContent);
/**
 * Puts every title into the world first and refreshes once, inside `act`; await the result, or the
 * screen may still show the old list.
 */
const send = (...titles: string[]) => {
  for (const title of titles) sandbox.world.push.send({ title, body: `<p>${title}</p>` });
  return act(push.refreshMessages);
};

const open = (messageId?: string) =>
  openScreens(
    { [Routes.Notifications]: NotificationsContainer, [Routes.InboxMessage]: InboxMessageContainer },
    { routes: messageId ? [{ name: Routes.InboxMessage, params: { messageId } }] : undefined },
  );

beforeAll(() => airshipService(noop));
beforeEach(async () => {
  sandbox = openSandbox();
  // Emptied in place, so whoever holds this array sees it empty; the refresh must come afterwards
  // to carry that into the app.
  sandbox.world.push.messages.length = 0;
  await push.refreshMessages();
});

test("what is selected is marked or deleted, and an emptied list leaves edit mode", async () => {
  await send("Uno", "Dos", "Tres");
  open();
  await row("Uno");
  await press("Editar");
  // "Dos" is pressed twice and so ends up unselected: deleting takes "Uno" and "Tres".
  for (const title of ["Uno", "Dos", "Tres", "Dos"]) fireEvent.click(await row(title));
  await press("Delete");
  await waitFor(() => expect(titles()).toEqual([expect.stringContaining("Dos")]));

  await press("Select All");
  await press("Mark as read");
  await waitFor(() => expect(screen.queryByRole("img", { name: "Sin leer" })).toBeNull());
  // Nothing is selected anew after marking, yet the delete empties the list.
  await press("Delete");
  await screen.findByText("Aún no hay notificaciones");
  expect(screen.queryByRole("button", { name: "Cancelar" })).toBeNull();

  await send("Cuatro");
  await press("Editar");
});

test("messages that can't be had are not taken for none", async () => {
  // Sent without a refresh, so the app has yet to fetch it when the network goes.
  sandbox.world.push.send({ title: "Uno", body: "" });
  const reach = globalThis.fetch;
  globalThis.fetch = () => Promise.reject(new TypeError("offline"));
  open();
  await screen.findByRole("alert");
  expect(screen.queryByText("Aún no hay notificaciones")).toBeNull();
  // Restored before the retry, so that the same press can now succeed.
  globalThis.fetch = reach;
  await press("Reintentar");
  await row("Uno");
});

test("a message that a push opens finds its title, also when it arrives later", async () => {
  // The world was just emptied, so this id matches nothing until the message below arrives.
  open("message-4");
  await screen.findByRole("alert");
  await send("Llegó tarde");
  await screen.findByRole("heading", { name: "Llegó tarde" });
  await press("Reintentar");
  await screen.findByTitle("Llegó tarde");
  expect((await push.messages())[0]).toMatchObject({ isRead: true });
});

test("what was written to a customer shows to nobody else, and is there again when they are back", async () => {
  const count = renderHook(useMessageCenterCount).result;
  // Nothing is read between calls, so the unread count equals the list's length. Unmounting leaves
  // the page free for the next opening.
  const sees = async (...expected: string[]) => {
    const { unmount } = open();
    await waitFor(() => {
      expect(titles()).toEqual(expected.map((title) => expect.stringContaining(title)));
      expect(count.current.messageUnreadCount).toBe(expected.length);
    });
    unmount();
  };
  const payment = "Ana, recibimos tu pago";
  await send("Para quien venga");
  await signIn(sandbox);
  await send(payment);
  await sees(payment, "Para quien venga");
  // Taken while Ana is signed in; the pause after signing out keeps later messages apart from this
  // time.
  const sentAt = new Date().toISOString();
  await clearStoredData();
  await delay(5);

  Object.assign(sandbox.world.push.send({ title: "Ana, tu pedido", body: "" }), { sentAt }); // arrives only now
  await send("Para quien siga");
  await sees("Para quien siga");
  await signIn(sandbox, "bruno");
  await sees("Para quien siga");
  await clearStoredData();
  // Bruno saw the message sent while nobody was signed in, and it left with him.
  await sees();

  await signIn(sandbox);
  await sees("Ana, tu pedido", payment, "Para quien venga");
  open((await push.messages()).find(({ title }) => title === payment)?.id);
  await screen.findByTitle(payment);
  await act(clearStoredData);
  await screen.findByRole("alert");
  expect(document.body.textContent).not.toContain(payment);
});
