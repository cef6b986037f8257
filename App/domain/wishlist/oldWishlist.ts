import { isRecord } from "@lib/pure/isRecord";
import { json, listOf, type Shape, text } from "@lib/pure/shapes";
import { AsyncStorageKeys, getAsyncStorageItem, setAsyncStorageItem } from "@storage";
import { proxy, subscribe } from "valtio";

/** A list of ids in whatever an earlier version has wrapped it: a state, JSON within JSON, or nothing at all. */
const wrappedIds: Shape<string[]> = (value) => {
  if (typeof value === "string") return json(wrappedIds)(value);
  if (Array.isArray(value)) return value.every((item) => text(item)) ? listOf(text)(value) : undefined;
  if (!isRecord(value)) return undefined;
  const parts = "wishlist" in value ? [value.wishlist] : Object.values(value);
  const lists = parts.map(wrappedIds).filter((ids) => ids !== undefined);
  return lists.find(({ length }) => length > 0) ?? lists[0];
};

/** What is on the device. Nothing for an entry that this version can't read: it stays for one that can. */
export function readOldWishlist() {
  const entry = getAsyncStorageItem(AsyncStorageKeys.wishlist);
  return entry === null ? [] : wrappedIds(entry);
}

/** The list that earlier versions kept on the device. Nothing is added to it any more. */
export const oldWishlistState = proxy({ wishlist: readOldWishlist() ?? [] });
subscribe(oldWishlistState, () => setAsyncStorageItem(AsyncStorageKeys.wishlist, oldWishlistState));

export function removeItemFromOldWishList(productId: string) {
  const index = oldWishlistState.wishlist.indexOf(productId);
  if (index >= 0) oldWishlistState.wishlist.splice(index, 1);
}
