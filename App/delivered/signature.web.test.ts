/*
 * Signs code with the sandbox's world and checks that checkSignature accepts it only with the
 * subject, code and revision it was signed for. That function remembers revisions between calls,
 * separately for each subject, so the order of calls matters and the tests keep to subjects of
 * their own.
 */
import { signedCode } from "../../sandbox/servers/content/signedCode";
import { createWorld } from "../../sandbox/world";
import { checkSignature, type Delivery } from "./signature";

const world = createWorld("http://localhost");
const delivery = (subject: string, code: string, revision: number) => ({
  subject,
  ...signedCode(world, subject, code, revision),
});
/**
 * The ñ and the emoji lie outside ASCII, so signing and checking must turn text into the same
 * bytes.
 */
const genuine = delivery("banner/ñ", "define([], () => '¡👗!')", 7);
const { signature } = genuine;

beforeEach(() => void jest.spyOn(console, "warn").mockImplementation()); // reports to the crash monitor

test.each<[string, Partial<Delivery>, boolean]>([
  ["as it was signed", {}, true],
  ["with other code", { code: `${genuine.code} ` }, false],
  ["in another place", { subject: "banner/n" }, false],
  ["with another revision", { revision: 8 }, false],
  ["without its revision", { revision: undefined }, false],
  ["without a signature", { signature: undefined }, false],
  ["with an empty signature", { signature: "" }, false],
  ["with half a byte missing", { signature: signature.slice(1) }, false],
  ["with a signature that is no number", { signature: "z".repeat(128) }, false],
  ["as it was signed, after all that", {}, true],
])("code %s", (_, change, isGenuine) => {
  expect(checkSignature({ ...genuine, ...change })).toBe(isGenuine);
});

test("nothing moves from the code into its subject", () => {
  const { code, ...rest } = delivery("banner/a", "b\nc", 1);
  // Joined by a line break, this subject and code read the same as the signed pair, so the check
  // has to notice where one ends and the other begins.
  expect(checkSignature({ ...rest, subject: "banner/a\nb", code: "c" })).toBe(false);
  expect(checkSignature({ ...rest, code })).toBe(true);
});

test("who has seen newer code refuses the older, also after a restart; other subjects have their own count", () => {
  const [old, fresh] = [delivery("banner/b", "old", 7), delivery("banner/b", "new", 8)];
  // Revision 7 passes until 8 has been seen; 8 itself passes again, as only lower ones are
  // refused.
  expect([old, fresh, old, fresh].map(checkSignature)).toEqual([true, true, false, true]);
  expect(checkSignature(delivery("banner/c", "old", 7))).toBe(true);

  // A fresh copy of the module has nothing in memory, so its refusal of 7 must rest on what was
  // stored.
  jest.isolateModules(() => {
    const { checkSignature } = require("./signature");
    expect([old, fresh].map(checkSignature)).toEqual([false, true]);
  });
});

test("code that was taken back stays away; nobody else can take it back", () => {
  const [code, end] = [delivery("banner/d", "code", 7), delivery("banner/d", "", 8)];
  const forged = { ...end, revision: 9 };
  // The forged 9 carries the signature made for 8. It fails and leaves the count alone, so 7 still
  // passes after it; the genuine 8 also answers false, yet shuts 7 out from then on.
  expect([code, forged, code, end, code].map(checkSignature)).toEqual([true, false, true, false, false]);
});
