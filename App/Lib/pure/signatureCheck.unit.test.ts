/*
 * Compares the check with signatures from Node's own cryptography, under a key pair made anew for
 * each run. Real signatures must pass, and blocks built by hand, sealed with the same private key,
 * must fail wherever they differ from the standard layout. The last table covers keys and
 * signatures that are malformed or out of range.
 */
import { constants, createHash, generateKeyPairSync, privateEncrypt, sign } from "node:crypto";
import { signatureCheck } from "./signatureCheck";

const bits = 2048;
const { privateKey, publicKey } = generateKeyPairSync("rsa", { modulusLength: bits });
/**
 * The modulus comes as base64url without a sign byte: 256 bytes, so 512 hexadecimal digits.
 */
const key = Buffer.from(publicKey.export({ format: "jwk" }).n ?? "", "base64url").toString("hex");
const isSigned = signatureCheck(key);
const signatureOf = (text: string) => sign("sha256", Buffer.from(text), privateKey).toString("hex");

test("what the key's holder signed passes, whatever the numbers are", () => {
  // Many texts, because the estimated quotient is sometimes one too small and both branches of the
  // reduction should run. The "¡" makes sure that the text is hashed as UTF-8.
  for (const text of Array.from({ length: 200 }, (_, index) => `¡${index}!`)) {
    expect([text, isSigned(signatureOf(text), text)]).toEqual([text, true]);
    expect(isSigned(signatureOf(text), `${text} `)).toBe(false);
  }
  expect(isSigned(signatureOf("a").toUpperCase(), "a")).toBe(true);
  // If the zeros in front stayed, the key would have 514 digits and no signature of 512 would
  // match its length.
  expect(signatureCheck(`00${key}`)(signatureOf("a"), "a")).toBe(true);
});

/** Signs any block, as who breaks the rules for a block would. */
function sealed(block: string) {
  // Without padding Node seals the block as given, so it must fill all 256 bytes.
  const padding = constants.RSA_NO_PADDING;
  return privateEncrypt({ key: privateKey, padding }, Buffer.from(block, "hex")).toString("hex");
}

test("a hash in another block than the standard's is no signature", () => {
  const hash = createHash("sha256").update("a").digest("hex");
  const end = `003031300d060960864801650304020105000420${hash}`;
  const fill = (start: string, rest: string) => start.padEnd(bits / 4 - rest.length, "f") + rest;
  expect(isSigned(sealed(fill("0001", end)), "a")).toBe(true);
  expect(isSigned(sealed(fill("0002", end)), "a")).toBe(false);
  expect(isSigned(sealed(fill("0001", `00${hash}`)), "a")).toBe(false);
  // Short filling, the right hash, then zeros: who reads the block from its front and stops after
  // the hash would accept it.
  const followed = `0001${"f".repeat(16)}${end}`.padEnd(bits / 4, "0");
  expect(isSigned(sealed(followed), "a")).toBe(false);
});

// The key itself is refused because a signature must be smaller than the modulus. Zeros in front
// leave the number the same but change the length.
test.each([
  ["no key", "", signatureOf("a")],
  ["neither key nor signature", "", ""],
  ["no number", key, "z".repeat(key.length)],
  ["the key itself", key, key],
  ["a number beyond the key", key, "f".repeat(key.length)],
  ["a signature with more in front", key, `00${signatureOf("a")}`],
])("%s signs nothing", (_, modulus, signature) => {
  expect(signatureCheck(modulus)(signature, "a")).toBe(false);
});
