/*
 * Tests the browser's push against a sandbox, with a simple class in place of the event stream.
 * `openPage` loads the module anew, which empties its variables but not what is stored, so a
 * second call within a test acts as a reload. Its listener notes the unread counts in `unread`, in
 * the order they are announced.
 */
import { waitFor } from "@testing-library/react";
import { openSandbox } from "../../scripts/jest/sandbox";
import type { push as Push } from "./push.web";

/** Stands for the browser's event stream: jsdom has none. */
class Stream {
  /**
   * The stream opened last, through which a test delivers messages.
   */
  static open: Stream | undefined;
  onmessage?: (event: { data: string }) => void;
  constructor() {
    Stream.open = this;
  }
}

let push: typeof Push;
let unread: number[];

function openPage() {
  unread = [];
  jest.isolateModules(() => {
    push = require("./push.web").push;
  });
  push.on("messagesUpdated", ({ messageUnreadCount }) => unread.push(messageUnreadCount));
}

beforeEach(() => {
  Object.assign(globalThis, { EventSource: Stream });
  openPage();
});

test("the message centre holds the sandbox's messages, and forgets none of what the user did with them", async () => {
  const { world } = openSandbox();
  await push.start({ appKey: "key", appSecret: "secret" });
  // `start` doesn't wait for the messages, so the first count shows that they are in. Nothing is
  // read yet, so it equals their number.
  await waitFor(() => expect(unread).toEqual([world.push.messages.length]));
  const [first, second] = await push.messages();

  await push.markRead(first?.id ?? "");
  await push.deleteMessage(second?.id ?? "");
  // The new message comes in through the stream first; the refresh then loads the whole list,
  // which must not bring the deleted one back.
  Stream.open?.onmessage?.({ data: JSON.stringify(world.push.send({ title: "Nuevo", body: "" })) });
  await push.refreshMessages();
  const before = await push.messages();
  openPage();
  await push.refreshMessages();

  const messages = await push.messages();
  expect(messages).toEqual(before);
  expect(messages.map(({ title }) => title)).toEqual(
    world.push.messages.filter(({ id }) => id !== second?.id).map(({ title }) => title),
  );
  expect(messages[0]).toMatchObject({ title: "Nuevo", isRead: false });
  expect(messages[1]).toMatchObject({ id: first?.id, isRead: true });
  // One of the remaining messages is read, the rest aren't.
  expect(unread.at(-1)).toBe(messages.length - 1);
});

test("without a network the message centre is empty, and only a refresh fails", async () => {
  globalThis.fetch = () => Promise.reject(new TypeError("offline"));

  // Resolves even so, since the first load drops its error; `refreshMessages` passes it on.
  await push.start({ appKey: "key", appSecret: "secret" });

  expect(await push.messages()).toEqual([]);
  await expect(push.refreshMessages()).rejects.toThrow("offline");
});

test("neither what was spoilt on the device nor a browser that keeps nothing stops the app from opening", () => {
  localStorage.setItem("push\\messages", "spoilt");
  expect(openPage).not.toThrow();

  // The getter itself throws, so merely touching the storage fails.
  const denied = jest.spyOn(window, "localStorage", "get").mockImplementation(() => {
    throw new DOMException("Denied", "SecurityError");
  });
  expect(openPage).not.toThrow();
  denied.mockRestore();
});
