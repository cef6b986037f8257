/** What components delivered by the content server may import as "@domain": names here never change. */
export * from "@config/development";
export * from "./content";
export { DomainProvider } from "./DomainProvider";
export * from "./dataAccess";
export * from "./filters/filtersState";
export * from "./graphql/operations.generated";
// By name: two of them are also names of generated operations, which would hide both.
export {
  oldWishlistState,
  removeItemFromOldWishList,
  useAddProductToWishlistMutation,
  useMigrateWishList,
  useNukeWishlistMutation,
  useRemoveProductFromWishlistMutation,
  useToggleWishlistItemMutation,
  useWishlist,
  wishlistKeys,
} from "./wishlist";
