import { AsyncStorageKeys } from "@storage";
import { persistedStore } from "@storage/persistedStore";

/** The list that earlier versions kept on the device. Nothing is added to it any more. */
export const oldWishlistState = persistedStore(AsyncStorageKeys.wishlist, { wishlist: [] as string[] });

export function removeItemFromOldWishList(productId: string) {
  const index = oldWishlistState.wishlist.indexOf(productId);
  if (index >= 0) oldWishlistState.wishlist.splice(index, 1);
}
