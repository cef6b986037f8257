/** What components delivered by the content server may import as "@domain": names here never change. */
export * from "@config/development";
export * from "./content";
export { DomainProvider } from "./DomainProvider";
export * from "./dataAccess";
export * from "./filters/filtersState";
export * from "./graphql/operations.generated";
export { creditKeys } from "./storeCard/creditKeys";
export { useCreditCardDetails } from "./storeCard/useCreditCardDetails";
export { useCreditCardDetailsLazyQuery } from "./storeCard/useCreditCardDetailsLazyQuery";
export { useCreditCards } from "./storeCard/useCreditCards";
export { usePayMarvosaCard } from "./storeCard/usePayMarvosaCard";
export { useRemoveMarvosaCard } from "./storeCard/useRemoveMarvosaCard";
export { useToggleCard } from "./storeCard/useToggleCard";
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
