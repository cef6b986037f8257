/*
 * Checks how opening hours are written out, with the Spanish texts loaded for the day names.
 */
import "../../../scripts/jest/spanish";
import { formatStoreHours, parseStoreWorkTime } from "./storeHours";

// 930 is padded to "0930" and cut into "09" and "30". A lone 0 becomes "00", which is one pair,
// hence no colon.
test.each<[number | string | undefined, string, string]>([
  [1100, "11:00", "a time of four digits"],
  [930, "09:30", "an hour before ten"],
  ["2030", "20:30", "a time sent as text"],
  [0, "00", "midnight has one pair"],
  [30, "00:30", "half past midnight"],
  [10000, "10:00", "what follows the second pair is dropped"],
  [undefined, "", "no time"],
])("formatStoreHours(%p) is %p: %s", (value, text) => {
  expect(formatStoreHours(value)).toBe(text);
});

test("the rows follow the text, not the week, and none is lost", () => {
  const text = '{"sun":{"start":1100,"end":2000},"mon":null,"holiday":{"start":"930","end":1400}}';
  expect(parseStoreWorkTime(text)).toEqual([
    { day: "Domingo", start: "11:00", end: "20:00" },
    { day: "Lunes", start: "", end: "" },
    { day: undefined, start: "09:30", end: "14:00" },
  ]);
});

// The first two fail to parse; the others are valid JSON, but not an object with days.
test.each(["", "{mon: 11", "null", "1100", '"mon"'])("%j tells no hours", (text) => {
  expect(parseStoreWorkTime(text)).toEqual([]);
});
