/*
 * Checks where a released sheet with a full height of 300 rests: the flick from 300 at speed 500
 * aims at 200, just below the midpoint 205, so it drops to 110.
 */
import { restingHeight } from "./restingHeight";

test.each([
  [120, 0, 110, "a little too high"],
  [250, 0, 300, "more than halfway up"],
  [150, -600, 300, "a flick upwards"],
  [300, 500, 110, "a flick down from the top"],
  [110, 500, 0, "a flick down from where it opened"],
  [40, 0, 0, "pulled down"],
])("let go at %p with speed %p it rests at %p: %s", (height, velocityY, rest) => {
  expect(restingHeight({ height, velocityY, fullHeight: 300 })).toBe(rest);
});
