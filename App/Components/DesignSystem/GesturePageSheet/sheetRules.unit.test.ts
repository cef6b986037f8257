/*
 * Pins down the sheet's arithmetic at its limits, without rendering anything.
 */
import { heightForContent, shareOpen, stateOnRelease } from "./sheetRules";

const OPENED = 0;
const CLOSED = 1;

test.each([
  [200, 0, OPENED, "exactly half and at rest"],
  [199, -2000, CLOSED, "below half, flicked upwards"],
  [390, 1, CLOSED, "nearly open, on its way down"],
  [500, -10, OPENED, "pulled over its height"],
])("a sheet of 400 let go at %i with speed %i goes to %i: %s", (height, velocityY, state) => {
  // Half of 400 is 200: that height stays open, as only less than half closes.
  expect(stateOnRelease({ height, target: 400, velocityY })).toBe(state);
});

test.each([
  [0, 0, 0],
  [100, 400, 0.25],
  [500, 400, 1],
])("a height of %i out of %i is open by %f", (height, target, share) => {
  expect(shareOpen(height, target)).toBe(share);
});

test.each([
  [300.4, 334],
  [766, 800],
  [767, 753],
])("content of %f points opens a sheet of %i", (content, height) => {
  // 766 + 34 is exactly 800 and fits; 767 + 34 is over, so the sheet gets 800 - 47 = 753.
  expect(heightForContent(content, { screenHeight: 800, topInset: 47, bottomInset: 34 })).toBe(height);
});
