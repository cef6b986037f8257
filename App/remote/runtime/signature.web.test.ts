/*
 * Signs one piece of code through the sandbox and passes it to `checkSignature`, as it is or with
 * one part changed.
 */
import { signedCode } from "../../../sandbox/servers/content/signedCode";
import { createWorld } from "../../../sandbox/world";
import { checkSignature, type Delivery } from "./signature";

/**
 * "banner/ñ" has 8 characters but 9 bytes in UTF-8, so it fails if signer and checker count the
 * length differently.
 */
const genuine = {
  subject: "banner/ñ",
  ...signedCode(createWorld("http://localhost"), "banner/ñ", "define([], () => '¡👗!')"),
};
const { signature } = genuine;

beforeEach(() => void jest.spyOn(console, "warn").mockImplementation()); // reports to the crash monitor

// Order matters: the refusals replace the subject's verdict, so the last row is answered from the
// hash that the first one left.
test.each<[string, Partial<Delivery>, boolean]>([
  ["as it was signed", {}, true],
  ["with other code", { code: `${genuine.code} ` }, false],
  ["in another place", { subject: "banner/n" }, false],
  ["without a signature", { signature: undefined }, false],
  ["with an empty signature", { signature: "" }, false],
  ["with half a byte missing", { signature: signature.slice(1) }, false],
  ["with a signature that is no number", { signature: "z".repeat(128) }, false],
  ["as it was signed, after all that", {}, true],
])("code %s", (_, change, isGenuine) => {
  expect(checkSignature({ ...genuine, ...change })).toBe(isGenuine);
});
