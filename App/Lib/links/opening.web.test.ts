/*
 * Checks in a browser how chats and links are opened, with a spy in place of `window.open`. A
 * failure never reaches the caller: it becomes a toast, and the tests read its text, in lower
 * case, from the last reported event.
 */
import { settings } from "@config/settings";
import { records } from "@platform/records";
import { openUrl } from "./openUrl";
import { getCallByPhoneNumber } from "./phone";

const open = jest.spyOn(window, "open");

test.each([
  [
    "a chat with its message",
    () => getCallByPhoneNumber("5215550001100", "¿Hola & qué tal?"),
    "5215550001100?text=%C2%BFHola%20%26%20qu%C3%A9%20tal%3F",
  ],
  ["a chat", () => getCallByPhoneNumber("5215550001100"), "5215550001100"],
  [
    "a chat with a number as people write it",
    () => getCallByPhoneNumber("+52 (55) 5000-1100"),
    "525550001100",
  ],
])("%s", async (_, start, address) => {
  open.mockReturnValue(null);
  await start();
  expect(open.mock.lastCall?.[0]).toBe(settings.whatsappChat + address);
});

// "800" has no letters, so it passes the number check and fails only when the window is opened.
test.each([
  [() => openUrl("https://tienda.test"), "no se puede abrir la url"],
  [() => getCallByPhoneNumber("800"), "don't know how to open this url"],
])("what can't be opened is told, not thrown", async (start, told) => {
  open.mockImplementation(() => {
    throw new Error("blocked");
  });
  await expect(start()).resolves.toBeUndefined();
  expect(JSON.stringify(records.events.at(-1))).toContain(told);
});

test("two quick presses on a link open it once", async () => {
  open.mockReset().mockReturnValue(null);
  // Both calls start before either ends. `openOnce` notes the address and the tap before its first
  // await, so the second call finds them.
  await Promise.all([openUrl("https://promo.test"), openUrl("https://promo.test")]);
  expect(open).toHaveBeenCalledTimes(1);
});

test("a number that the translations lack opens no chat with a stranger", async () => {
  open.mockClear();
  // Stripped to its digits this key would be a chat with "1"; the letters stop it before that.
  await getCallByPhoneNumber("eCommenceS1PhoneNumber");
  expect(open).not.toHaveBeenCalled();
  expect(JSON.stringify(records.events.at(-1))).toContain("don't know how to open this url");
});
