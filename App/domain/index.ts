/** What components delivered by the content server may import as "@domain": names here never change. */
export * from "@config/development";
export * from "./content";
export { DomainProvider } from "./DomainProvider";
export * from "./dataAccess";
export * from "./graphql/operations.generated";
export { wishlistKeys } from "./wishlist/wishlistKeys";
