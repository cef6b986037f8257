/** What components delivered by the content server may import as "@domain/wishlist": names here never change. */
export { oldWishlistState, removeItemFromOldWishList } from "./oldWishlist";
export { useMigrateWishList } from "./useMigrateWishList";
export { useWishlist, useWishlistIds } from "./useWishlist";
export { wishlistKeys } from "./wishlistKeys";
export {
  useAddProductToWishlistMutation,
  useNukeWishlistMutation,
  useRemoveProductFromWishlistMutation,
  useToggleWishlistItemMutation,
} from "./wishlistMutations";
