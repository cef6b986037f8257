import type { Product } from "@domain/product/Product";
import { useProductDetails } from "@domain/product/useProductDetails";
import { useWishlistIds } from "@domain/wishlist";
import { useToggleFavorite } from "@domain/wishlist/useToggleFavorite";
import { Heart } from "../Product/Heart";

/** The heart of a product that may be on a wishlist, beside the button that sells it. */
export function ProductHeart({ product, testID }: { product: Product; testID: string }) {
  const { isAvailableForWishlist } = useProductDetails(product);
  const wishlist = useWishlistIds();
  const toggleFavorite = useToggleFavorite();
  if (!isAvailableForWishlist) return null;
  return (
    <Heart
      active={wishlist.has(product.id)}
      onPress={() => toggleFavorite(product.id)}
      containerClassName="ml-2"
      testID={testID}
    />
  );
}
