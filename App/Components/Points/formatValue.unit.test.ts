/*
 * Checks how statement amounts are written, from texts, zeros and missing values.
 */
import { formatDeduction, formatValue } from "./formatValue";

// "-3" gives "0", as a deduction is written just above zero.
test.each([
  [formatValue, "12.5", "12.50"],
  [formatValue, "1250", "1,250.00"],
  [formatValue, "0.00", "0"],
  [formatValue, null, "0"],
  [formatDeduction, "250", "-250.00"],
  [formatDeduction, "-3", "0"],
  [formatDeduction, undefined, "0"],
])("%p of %p is %p", (format, value, text) => {
  expect(format(value)).toBe(text);
});
