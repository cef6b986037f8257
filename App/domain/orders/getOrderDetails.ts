import { ocapi } from "../clients/ocapi";
import type { ShopOrder, ShopStore } from "../clients/ocapi.types";
import { getOrderType, type ORDER_TYPE } from "./orderType";

export type OrderDetails = { orderType?: ORDER_TYPE; storeDetails: ShopStore | null };

/** What the order's own document doesn't say. Its first shipment speaks for all; what was bought in a store has none. */
export async function getOrderDetails({ shipments }: Pick<ShopOrder, "shipments">): Promise<OrderDetails> {
  const shipment = shipments?.[0];
  const storeId = shipment?.c_fromStoreId;
  return {
    orderType: shipment && getOrderType(shipment),
    // A store that can't be had, or that closed for good, doesn't take the order with it.
    storeDetails: storeId ? await ocapi.getStoreDetail(storeId).catch(() => null) : null,
  };
}
