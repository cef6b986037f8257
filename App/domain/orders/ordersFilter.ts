import i18n from "@locales/i18n";
import type { ShopOrder } from "../clients/ocapi.types";
import { orderDate } from "./orderDate";

export type OrdersFilter = { id: string; label: string };

export const ALL_ORDERS = "all_orders";

const monthsOf = new Map([
  ["last_six_months", 6],
  ["last_twelve_months", 12],
]);

/** All, the two periods, and each year in which something was ordered. */
export function generateOrdersFilter(orders: readonly ShopOrder[]): OrdersFilter[] {
  const periods = [ALL_ORDERS, ...monthsOf.keys()].map((id) => ({
    id,
    label: i18n.t(`account.orders.${id}`),
  }));
  const years = new Set(orders.flatMap((order) => yearOf(order) ?? []));
  return [...periods, ...[...years].map((year) => ({ id: year, label: year }))];
}

/** An order whose date can't be read is only among all. */
export function filterOrdersData(filterId: string, orders: readonly ShopOrder[]) {
  if (filterId === ALL_ORDERS) return orders;
  const months = monthsOf.get(filterId);
  if (!months) return orders.filter((order) => yearOf(order) === filterId);
  const now = new Date();
  const start = new Date(now);
  start.setMonth(start.getMonth() - months); // a day that the month lacks runs over into the next
  return orders.filter((order) => {
    const date = orderDate(order);
    return date && date >= start && date <= now;
  });
}

const yearOf = (order: ShopOrder) => orderDate(order)?.getFullYear().toString();
