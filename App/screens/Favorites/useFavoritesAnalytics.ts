import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import type { useWishlist } from "@domain/wishlist";
import { useEffect, useEffectEvent } from "react";

const { Favorites, EmptyFavorites } = AnalyticsScreenNames;

/** A view counts when the screen opens and when other products are on the list, not when the shopper comes back. */
export function useFavoritesAnalytics(products: ReturnType<typeof useWishlist>["products"]) {
  const log = useEffectEvent(() => {
    if (!products.length) return analyticsEvents.logScreenView({ screenName: EmptyFavorites });
    analyticsEvents.logScreenView({ screenName: Favorites });
    analyticsEvents.logViewItemList(Favorites, Favorites, products);
  });
  const ids = products.map(({ id }) => id).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: newer stock or prices make no other list
  useEffect(() => void log(), [ids]);
}
