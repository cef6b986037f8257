import { openSandbox } from "../../scripts/jest/sandbox";
import type { push as Push } from "./push.web";

/** Stands for the browser's event stream: jsdom has none. */
class Stream {
  static open: Stream | undefined;
  onmessage?: (event: { data: string }) => void;
  constructor() {
    Stream.open = this;
  }
}

let push: typeof Push;
let unread: number[];

beforeEach(() => {
  Object.assign(globalThis, { EventSource: Stream });
  unread = [];
  jest.isolateModules(() => {
    push = require("./push.web").push;
  });
  push.on("messagesUpdated", ({ messageUnreadCount }) => unread.push(messageUnreadCount));
});

test("the message centre holds the sandbox's messages, and forgets none of what the user did with them", async () => {
  const { world } = openSandbox();
  const [first, second] = await push.messages();
  expect(unread).toEqual([world.push.messages.length]);

  await push.markRead(first?.id ?? "");
  await push.deleteMessage(second?.id ?? "");
  Stream.open?.onmessage?.({ data: JSON.stringify(world.push.send({ title: "Nuevo", body: "" })) });
  await push.refreshMessages();

  const messages = await push.messages();
  expect(messages.map(({ title }) => title)).toEqual(
    world.push.messages.filter(({ id }) => id !== second?.id).map(({ title }) => title),
  );
  expect(messages[0]).toMatchObject({ title: "Nuevo", isRead: false });
  expect(messages[1]).toMatchObject({ id: first?.id, isRead: true });
  expect(unread.at(-1)).toBe(messages.length - 1);
});

test("without the sandbox the message centre is empty and quiet", async () => {
  globalThis.fetch = () => Promise.reject(new TypeError("offline"));

  await push.start({ appKey: "key", appSecret: "secret" });

  expect(await push.messages()).toEqual([]);
  await push.refreshMessages();
});
