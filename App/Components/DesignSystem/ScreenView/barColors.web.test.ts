/*
 * Checks the bar's style on either side of the brightness limit: #808080 weighs exactly 128,000
 * and counts as light, #7f7f7f only 127,000.
 */
import { barStyleOn } from "./barColors";

test.each([
  ["#ffffff", "dark-content"],
  ["#181818", "light-content"],
  ["#808080", "dark-content"],
  ["#7f7f7f", "light-content"],
  ["gold", "dark-content"],
  ["rgb(0, 0, 255)", "light-content"],
  ["rgba(0,0,0,0)", "dark-content"],
  ["rgba(0,0,0,0.5)", "light-content"],
])("on %p the status bar is %p", (color, style) => {
  expect(barStyleOn(color)).toBe(style);
});
