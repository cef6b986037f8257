import { AsyncStorageKeys, removeAsyncStorageItem } from "@storage";
import { queryClient } from "../queryClient";
import { bagKeys } from "./bagKeys";

/** An ordered basket is gone from the shop: the bag finds the next one when it is refreshed. */
export function forgetOrderedBasket() {
  removeAsyncStorageItem(AsyncStorageKeys.basketId);
  queryClient.removeQueries({ queryKey: bagKeys.getBasket });
}
