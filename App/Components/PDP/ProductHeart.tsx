import type { Product } from "@domain/product/selection/types";
import { useToggleWishlistItemMutation, useWishlistIds } from "@domain/wishlist";
import { useProductDetails } from "@hooks/useProductDetails";
import { Heart } from "../Product/Heart";

/** The heart of a product that may be on a wishlist, beside the button that sells it. */
export function ProductHeart({ product, testID }: { product: Product; testID: string }) {
  const { isAvailableForWishlist } = useProductDetails(product);
  const wishlist = useWishlistIds();
  const { mutate: toggle } = useToggleWishlistItemMutation();
  if (!isAvailableForWishlist) return null;
  return (
    <Heart
      active={wishlist.has(product.id)}
      onPress={() => toggle(product.id)}
      containerClassName="ml-2"
      testID={testID}
    />
  );
}
