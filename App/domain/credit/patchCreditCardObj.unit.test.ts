/*
 * Checks how the points' expiry and the billing period are written out, and that a period with
 * just one date gives empty text, not half a range.
 */
import { patchCreditCardObj } from "./patchCreditCardObj";

type Details = NonNullable<Parameters<typeof patchCreditCardObj>[0]>;

test.each([
  ["2027-06-30", "2027-05-01 - 2027-05-31", "30 June 2027", "May 01 - May 31, 2027"],
  [null, "2027-05-01", "", ""],
])("the dates %p and %p read %p and %p", (expiring, period, expiringPointsDate, previousBillingDate) => {
  const details = { expiringPointsDate: expiring, previousBillingDate: period } as Details;
  expect(patchCreditCardObj(details)).toEqual({ expiringPointsDate, previousBillingDate });
});
