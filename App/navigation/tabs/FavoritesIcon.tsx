import { useWishlistIds } from "@domain/wishlist";
import { Icons } from "@themes";
import type { IconProps } from "@themes/icons/createIcon";

/** A dot tells that something is in the wishlist. */
export function FavoritesIcon(props: IconProps) {
  const Icon = useWishlistIds().size > 0 ? Icons.HeartWithDot : Icons.Heart;
  return <Icon {...props} />;
}
