/*
 * Holds one in-memory wishlist per customer, built by of on the first request and filled from the
 * saved samples through the same add that callers use.
 */
import { sampleIds } from "./catalogue/sampleIds.ts";
import type { Wishlist, Wishlists, World } from "./types.ts";

const saved: Record<string, string[]> = {
  abAna0001: [
    sampleIds.master,
    sampleIds.threeLeft,
    sampleIds.manyPictures,
    sampleIds.soldOut,
    sampleIds.colourOnly,
    sampleIds.preorder,
    sampleIds.set,
  ],
  abBruno0002: [sampleIds.plain, sampleIds.withGift],
};

export function createWishlists(world: World): Wishlists {
  const lists = new Map<string, Wishlist>();
  // Counts over all customers and never goes down, so a removed item's id is not given out again;
  // the first is wi000001.
  let items = 0;

  const add: Wishlists["add"] = (list, productId) => {
    // A product already on the list gives back its existing item, so adding it twice changes
    // nothing.
    const present = list.items.find((item) => item.productId === productId);
    if (present) return present;
    items += 1;
    const item = { id: `wi${String(items).padStart(6, "0")}`, productId };
    list.items.push(item);
    return item;
  };

  function create(customerId: string): Wishlist {
    const list = {
      id: `wl-${customerId}`,
      customerId,
      createdAt: world.clock.now().toISOString(),
      items: [],
    };
    for (const productId of saved[customerId] ?? []) add(list, productId);
    return list;
  }

  return {
    of(customerId, wishlistId) {
      const list = lists.get(customerId) ?? create(customerId);
      lists.set(customerId, list);
      // Another wishlistId gives undefined, though the customer's own list has been made and
      // stored by then.
      return !wishlistId || list.id === wishlistId ? list : undefined;
    },
    add,
    remove(list, itemId) {
      const index = list.items.findIndex((item) => item.id === itemId);
      if (index >= 0) list.items.splice(index, 1);
      return index >= 0;
    },
  };
}
