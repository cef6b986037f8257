import { ocapi } from "../clients/ocapi";
import type { ShopOrder } from "../clients/ocapi.types";

/** The customer's whole history, without the orders that came to nothing. */
export async function loadOrders(customerId: string): Promise<ShopOrder[]> {
  const { data = [] } = await ocapi.getCustomerOrderHistory({ customerId, count: 200 });
  return data.filter(({ status }) => status !== "failed");
}
