import { useMutation } from "@tanstack/react-query";
import { heldItems } from "./customerWishlist";
import { changeWishlist, isWanted } from "./wishlistChanges";

export const useAddProductToWishlistMutation = () =>
  useMutation({ mutationFn: (productId: string) => changeWishlist({ productId, isWanted: true }) });

export const useRemoveProductFromWishlistMutation = () => useMutation({ mutationFn: removeItem });

export const useToggleWishlistItemMutation = () =>
  useMutation({
    mutationFn: (productId: string) => changeWishlist({ productId, isWanted: !isWanted(productId) }),
  });

/** Empties the list, item by item. */
export const useNukeWishlistMutation = () =>
  useMutation({
    async mutationFn() {
      for (const { id } of heldItems()) await removeItem(id);
    },
  });

/** An item that is gone already, or has no id yet, is left alone. */
async function removeItem(itemId: string) {
  const item = heldItems().find(({ id }) => id === itemId);
  if (item) await changeWishlist({ productId: item.productId, isWanted: false });
}
