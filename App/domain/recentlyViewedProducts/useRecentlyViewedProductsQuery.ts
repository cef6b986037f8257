import { useEffect } from "react";
import { useSnapshot } from "valtio";
import { recentlyViewedState, storeRecentlyViewed } from "./recentlyViewedState";

/** The products that were opened last; the given one becomes the newest. */
export function useRecentlyViewedProductsQuery(productId?: string) {
  const { ids } = useSnapshot(recentlyViewedState);
  useEffect(() => {
    if (productId) storeRecentlyViewed(productId);
  }, [productId]);
  return { recentlyViewedProducts: ids };
}
