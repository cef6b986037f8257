/*
 * Checks which orders each filter keeps and which years are offered. The orders are named after
 * their dates, so an expected list reads as the names of those kept, in their original order.
 */
import { filterOrdersData, generateOrdersFilter } from "./ordersFilter";

/** Midnight in the customers' time zone is at 6:00 UTC. */
const dates = {
  today: "2026-08-31T16:00:00.000Z",
  inMilliseconds: String(Date.parse("2026-05-05T16:00:00.000Z")),
  sixMonthsAgo: "2026-03-03T16:00:00.000Z",
  before: "2026-03-03T15:59:59.000Z",
  newYearsEve: "2026-01-01T02:00:00.000Z",
  twelveMonthsAgo: "2025-08-31T16:00:00.000Z",
  longAgo: "2022-05-05T16:00:00.000Z",
  unreadable: undefined,
};
const orders = Object.entries(dates).map(([order_no, creation_date]) => ({ order_no, creation_date }));

// The limits are counted from now, so the clock stands still on 31 August. Six months back is 31
// February, which runs over to 3 March at 16:00: that very moment is kept, a second earlier is
// not.
beforeEach(() => void jest.useFakeTimers({ now: Date.parse(dates.today) }));
afterEach(() => void jest.useRealTimers());

test.each([
  ["all_orders", Object.keys(dates)],
  ["last_six_months", ["today", "inMilliseconds", "sixMonthsAgo"]], // February has no 31st
  [
    "last_twelve_months",
    ["today", "inMilliseconds", "sixMonthsAgo", "before", "newYearsEve", "twelveMonthsAgo"],
  ],
  ["2026", ["today", "inMilliseconds", "sixMonthsAgo", "before"]],
  ["2025", ["newYearsEve", "twelveMonthsAgo"]],
])("%s", (filterId, kept) => {
  expect(filterOrdersData(filterId, orders).map(({ order_no }) => order_no)).toEqual(kept);
});

test("each year is offered once, in the order of the orders", () => {
  // The first three are all orders and the two periods. Reversed, the unreadable date comes first
  // and adds no year.
  const years = generateOrdersFilter([...orders].reverse()).slice(3);
  expect(years.map(({ id }) => id)).toEqual(["2022", "2025", "2026"]);
});
