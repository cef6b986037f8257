/** What components delivered by the content server may import as "@domain": names here never change. */
export * from "@config/development";
export * from "./content";
export { creditKeys } from "./credit/creditKeys";
export { useCreditCardDetails } from "./credit/useCreditCardDetails";
export { useCreditCardDetailsLazyQuery } from "./credit/useCreditCardDetailsLazyQuery";
export { useCreditCards } from "./credit/useCreditCards";
export { usePayMarvosaCard } from "./credit/usePayMarvosaCard";
export { useRemoveMarvosaCard } from "./credit/useRemoveMarvosaCard";
export { useToggleCard } from "./credit/useToggleCard";
export { DomainProvider } from "./DomainProvider";
export * from "./dataAccess";
export * from "./filters/filtersState";
export * from "./graphql/documents.generated";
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
