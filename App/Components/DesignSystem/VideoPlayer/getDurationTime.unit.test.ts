/*
 * Checks rounding down, both formats and unknown lengths; 25 hours wrap round to 01.
 */
import { getDurationTime } from "./getDurationTime";

test.each([
  [0, "00:00"],
  [65.4, "01:05"],
  [3725, "01:02:05"],
  [90_000, "01:00:00"],
  [Number.POSITIVE_INFINITY, ""],
  [Number.NaN, ""],
  [undefined, ""],
])("%p seconds read %p", (seconds, text) => {
  expect(getDurationTime(seconds)).toBe(text);
});
