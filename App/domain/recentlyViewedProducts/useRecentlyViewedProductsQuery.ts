import { useLayoutEffect } from "react";
import { useSnapshot } from "valtio";
import { recentlyViewedState, storeRecentlyViewed } from "./recentlyViewedState";

/** The products that were opened last; the given one becomes the newest. */
export function useRecentlyViewedProductsQuery(productId?: string) {
  const { ids } = useSnapshot(recentlyViewedState);
  // Recommendations on the same screen read the newest in their effects.
  useLayoutEffect(() => {
    if (productId) storeRecentlyViewed(productId);
  }, [productId]);
  return { recentlyViewedProducts: ids };
}
