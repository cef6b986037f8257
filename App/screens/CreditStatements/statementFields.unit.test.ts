/*
 * Checks how statement dates become named months and how card and details become formatted
 * amounts.
 */
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { getMonthesList, mapFields } from "./statementFields";

test("the months have names; what is no month is left out", () => {
  expect(getMonthesList(["05-2027", "", "13-2027", "12-2026"])).toEqual([
    { value: "05-2027", label: "May 2027" },
    { value: "12-2026", label: "December 2026" },
  ]);
  expect(getMonthesList(undefined)).toEqual([]);
});

test("what is owed is one figure, whichever answer is older; one that is missing has no figure", () => {
  // This total differs from the card's on purpose: "1234.5" must appear nowhere, while the card's
  // "900" appears in both lists.
  const details = {
    totalBalance: "1234.5",
    principalBalance: "1000",
    insuranceBalance: "0",
    promoBalance: null,
  };
  // There is no `minimumPaymentWithMsi`, hence the cast below and the undefined second figure
  // among the payment details.
  const card = {
    totalBalance: "900",
    reimbursementAmount: "50",
    minimumPayment: "100",
    noInterestPaymentAmount: "800.1",
  };
  const { balanceDetails, paymentDetails } = mapFields(details, card as MarvosaCard);
  const amounts = (rows: typeof balanceDetails) => rows.map(({ amount }) => amount);
  expect(amounts(balanceDetails)).toEqual(["$900.00", "$1,000.00", "$0.00", undefined, "$50.00"]);
  expect(amounts(paymentDetails)).toEqual(["$100.00", undefined, "$900.00", "$800.10"]);
});
