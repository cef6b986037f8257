import { AsyncStorageKeys } from "@storage";
import { persistedStore } from "@storage/persistedStore";

const MOST = 20;

/** The products that were opened on this device, newest last. */
export const recentlyViewedState = persistedStore(AsyncStorageKeys.recentlyViewed, { ids: [] as string[] });

export function storeRecentlyViewed(id: string) {
  recentlyViewedState.ids = [...recentlyViewedState.ids.filter((other) => other !== id), id].slice(-MOST);
}
