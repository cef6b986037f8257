import { AppConstants } from "@lib/AppConstants";
import { addDays, format } from "date-fns";

/** The shop's ways of delivery, by their ids. Of any other nobody knows how long it takes. */
const estimates = new Map([
  ["001", { type: "Cheapest", days: 7 }],
  ["002", { type: "Standard", days: 2 }],
  ["003", { type: "Fastest", days: 1 }],
]);

export const getShippingType = (id = "") => estimates.get(id)?.type;

/** When an order placed now arrives, as in "Mar 05, 2025". */
export function getDeliveryDate(id = "") {
  const estimate = estimates.get(id);
  return estimate && format(addDays(new Date(), estimate.days), AppConstants.DATE_FORMATS.MONTH_DATE_YEAR);
}
