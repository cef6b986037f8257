import { tellFailure } from "../clients/tellFailure";
import { useToggleWishlistItemMutation } from ".";

/** For hearts: puts a product on the wishlist or takes it off. A heart that turns back by itself is explained. */
export function useToggleFavorite() {
  const { mutateAsync } = useToggleWishlistItemMutation();
  return (productId: string) => {
    mutateAsync(productId).catch(tellFailure);
  };
}
