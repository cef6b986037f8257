/*
 * Checks the card dates against a clock stopped at noon UTC on May 31, 2027.
 */
import { formatDate } from "./formatDate";

beforeAll(() => jest.useFakeTimers({ now: new Date("2027-05-31T12:00:00Z") }));
afterAll(() => jest.useRealTimers());

// The day itself hasn't passed yet. Empty, null and unreadable dates count as not expired and are
// written as undefined.
test.each([
  ["2027-05-30", true, "May 30, 2027"],
  ["2027-05-31", false, "May 31, 2027"],
  ["2027-06-01", false, "June 01, 2027"],
  ["", false, undefined],
  [null, false, undefined],
  ["soon", false, undefined],
])("%p has passed: %p; it is written %p", (date, isExpired, text) => {
  expect([formatDate.isDateExpired(date), formatDate.getExpirationDate(date)]).toEqual([isExpired, text]);
});

test("a card's expiry has two digits for each part", () => {
  expect(formatDate.formatDateWithMonthYear("07", "2027")).toBe("0727");
});
