import { removeAsyncStorageItem } from "@storage";
import { persistedStore } from "@storage/persistedStore";

const MOST = 20;
const KEPT = "recentlyViewed";

/** The products that were opened on this device, newest last. */
export const recentlyViewedState = persistedStore(KEPT, { ids: [] as string[] });

export function storeRecentlyViewed(id: string) {
  recentlyViewedState.ids = [...recentlyViewedState.ids.filter((other) => other !== id), id].slice(-MOST);
}

/** A device without room refuses the empty list, and would bring the old one back. */
export function forgetRecentlyViewed() {
  removeAsyncStorageItem(KEPT);
  recentlyViewedState.ids = [];
}
