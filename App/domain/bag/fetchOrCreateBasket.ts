import { joining } from "@lib/pure/promises";
import { AsyncStorageKeys, getAsyncStorageItem, setAsyncStorageItem } from "@storage";
import { currentCustomer, hasLeft } from "../clients/asker";
import { queryClient } from "../queryClient";
import type { Basket } from "./Basket";
import { bagKeys } from "./bagKeys";
import { requestBasket, requestFirstBasketOf } from "./basketRequests";
import { whenMerged } from "./merging";

export const storedBasketId = () => getAsyncStorageItem(AsyncStorageKeys.basketId) ?? undefined;

/** The basket that the device remembers, else the customer's first, else a new one. */
export async function fetchOrCreateBasket(): Promise<Basket> {
  const merged = await whenMerged();
  if (merged) return merged;
  const basketId = storedBasketId();
  const known = basketId && (await requestBasket("GET", [basketId]));
  return known || findOrCreate(currentCustomer(), basketId);
}

/** From now on this is the shopper's basket. Shown at once, an outdated one is asked for again under its own key. */
export function keepBasket(basket: Basket, updatedAt?: number) {
  queryClient.setQueryData(bagKeys.createGetBasketKey(basket.basketId), basket, { updatedAt });
  setAsyncStorageItem(AsyncStorageKeys.basketId, basket.basketId);
}

/** Two that look for a basket at the same time must not make two. */
const findOrCreate = joining(async (customerId?: string, formerId?: string) => {
  const found = !formerId && customerId ? await requestFirstBasketOf(customerId) : undefined;
  const basket = found ?? (await requestBasket("POST", [], {}));
  if (!basket) throw new Error("The new basket has no id");

  // Somebody else may have signed in meanwhile, with a basket of their own.
  if (!hasLeft(customerId) && storedBasketId() === formerId) keepBasket(basket, 0);
  return basket;
});
