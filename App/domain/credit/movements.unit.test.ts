/*
 * Pins the sign and cash flow that each type of transaction gets, and the sections that grouping
 * makes of converted movements. The grouping tests run the real conversion first, so they cover
 * both steps together.
 */
import { TransactionType } from "../graphql/operations.generated";
import { groupMovementsByMonth, marvosaCardTransactionToMovement } from "./movements";

const transaction = {
  __typename: "MarvosaCardTransaction" as const,
  reference: "1",
  date: "2027-05-31T12:00:00Z",
  amount: 1234.5,
  currency: "MXN",
  type: TransactionType.Debit,
  status: null,
  store: "Centro",
  financing: null,
  department: "Zapatos",
};

// The last row holds the edge case: a payment without an amount shows nothing, not a bare minus.
test.each([
  [TransactionType.Credit, 1234.5, "-$1,234.50", "outflow"],
  [TransactionType.Debit, 1234.5, "$1,234.50", "inflow"],
  [TransactionType.Reimbursement, 1234.5, "$1,234.50", "inflow"],
  [TransactionType.Debit, 0, "$0.00", "inflow"],
  [TransactionType.Credit, null, "", "outflow"],
])("%s of %s shows %j as %s", (type, amount, summary, cashFlow) => {
  const movement = marvosaCardTransactionToMovement({ ...transaction, type, amount });
  expect(movement).toMatchObject({ summary, cashFlow });
});

test("a month that comes again joins its earlier section", () => {
  // Titles follow local time; at noon UTC, 31 May is still in May wherever clocks are less than
  // twelve hours ahead.
  const dates = ["2027-05-31", "2027-04-02", "2027-05-01"];
  const movements = dates.map((date) =>
    marvosaCardTransactionToMovement({ ...transaction, date: `${date}T12:00:00Z` }),
  );
  const [first, second, third] = movements;
  expect(groupMovementsByMonth(movements)).toEqual([
    { title: "May 2027", data: [first, third] },
    { title: "April 2027", data: [second] },
  ]);
});

test("a movement without a date is shown all the same", () => {
  // The null date passes through conversion as an invalid Date and ends under the empty title.
  const movement = marvosaCardTransactionToMovement({ ...transaction, date: null });
  expect(groupMovementsByMonth([movement])).toEqual([{ title: "", data: [movement] }]);
});
