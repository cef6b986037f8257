import type { ShopShipment } from "../clients/ocapi.types";

/** How an order reaches the shopper: brought to the car, collected inside the store, or delivered. */
export const ORDER_TYPE = {
  STORE_PICK_UP: 0,
  CLICK_AND_COLLECT: 1,
  ONLINE_PURCHASE: 2,
  0: "STORE_PICK_UP",
  1: "CLICK_AND_COLLECT",
  2: "ONLINE_PURCHASE",
} as const;

export type ORDER_TYPE = 0 | 1 | 2;

export function getOrderType({ shipping_method, c_curbside }: ShopShipment): ORDER_TYPE {
  if (!shipping_method?.c_storePickupEnabled) return ORDER_TYPE.ONLINE_PURCHASE;
  return c_curbside ? ORDER_TYPE.STORE_PICK_UP : ORDER_TYPE.CLICK_AND_COLLECT;
}
