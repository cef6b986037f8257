/*
 * Joins wishlist and toggle under the names ProductTile expects, so that callers can spread the
 * result into it.
 */
import { useWishlistIds } from "@domain/wishlist";
import { useToggleFavorite } from "@domain/wishlist/useToggleFavorite";

/** What a tile's heart shows and does. */
export function useFavorite(productId: string) {
  const wishlist = useWishlistIds();
  const toggleFavorite = useToggleFavorite();
  return { selected: wishlist.has(productId), handleFavoritePress: () => toggleFavorite(productId) };
}
