/*
 * Checks that the ways to write one Mexican number end in the same text, whether pasted or typed,
 * and that foreign or unfinished ones aren't turned into another.
 */
import { phoneNumber } from "./phoneNumber";

/**
 * Types as a form would: each result is the text that the next key is added to, and also the
 * former one.
 */
const type = (keys: string) => [...keys].reduce((text, key) => phoneNumber(text + key, text), "");

test.each([
  "5599998888",
  "+52 55 9999 8888",
  "525599998888",
  "+52 1 (55) 9999-8888",
  "01 55 9999 8888",
  "044 55 9999 8888",
])("%s is the same number, pasted, stored or typed key by key", (text) => {
  expect([phoneNumber(text), type(text)]).toEqual(["55 9999 8888", "55 9999 8888"]);
});

test.each(["+34 612 345 678", "+4520123456", "12125550100", "55 1234 5678 ext. 12", "55 1234", ""])(
  "%s doesn't become another number",
  (text) => expect(phoneNumber(text)).toBe(text),
);

test("a key pressed once too often changes nothing, and half a number stays half", () => {
  expect(type("55999988887")).toBe("55 9999 8888");
  // The extra 9 stands in the middle: eleven digits, one character longer than before and no code
  // in front, so the former text returns.
  expect(phoneNumber("559 9999 8888", "55 9999 8888")).toBe("55 9999 8888");
  expect(["", "5", "55 ", "55 99", "55 9999 "].map((text) => phoneNumber(text))).toEqual([
    "",
    "5",
    "55",
    "55 99",
    "55 9999",
  ]);
});
