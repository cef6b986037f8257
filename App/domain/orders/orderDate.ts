import type { ShopOrder } from "../clients/ocapi.types";

/** When an order was placed: one reading for the list, its filters and the details. */
export function orderDate({ creation_date }: Pick<ShopOrder, "creation_date">): Date | undefined {
  const date = new Date(creation_date ?? "");
  return Number.isNaN(date.getTime()) ? undefined : date;
}
