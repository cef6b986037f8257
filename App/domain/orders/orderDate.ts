import type { ShopOrder } from "../clients/ocapi.types";

/** When an order was placed: one reading for the list, its filters and the details. */
export function orderDate({ creation_date }: Pick<ShopOrder, "creation_date">): Date | undefined {
  const isMilliseconds = /^\d+$/.test(creation_date ?? "");
  const date = new Date(isMilliseconds ? Number(creation_date) : (creation_date ?? ""));
  return Number.isNaN(date.getTime()) ? undefined : date;
}
