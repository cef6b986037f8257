/*
 * Checks that phoneNumber gives the same grouped number for a text pasted whole and for one typed
 * key by key, with or without codes before it.
 */
import { phoneNumber } from "./phoneNumber";

/**
 * Plays a field that formats itself: each key is added to the text already formatted, not to the
 * raw keys, so the blanks put in earlier go through phoneNumber again.
 */
const type = (keys: string) => [...keys].reduce((text, key) => phoneNumber(text + key), "");

test.each([
  "5599998888",
  "+52 55 9999 8888",
  "525599998888",
  "+52 1 (55) 9999-8888",
  "01 55 9999 8888",
  "044 55 9999 8888",
])("%s is the same number, pasted or typed key by key", (text) => {
  expect([phoneNumber(text), type(text)]).toEqual(["55 9999 8888", "55 9999 8888"]);
});

test("a key pressed once too often changes nothing, and half a number stays half", () => {
  // Eleven digits that begin with no code are cut to the first ten, so the second 7 falls away.
  expect(type("55999988887")).toBe("55 9999 8888");
  expect(["", "5", "55 ", "55 99", "55 9999 "].map(phoneNumber)).toEqual(["", "5", "55", "55 99", "55 9999"]);
});
