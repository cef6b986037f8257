/** The shared types and what belongs to them under one import. */
export * from "../bag/basketErrors";
export * from "../bag/coupons";
export * from "../graphql/operations.generated";
export * from "../storeCard/movements";
export * from "./convertRefinementsToMap";
export * from "./UserAuthType";
