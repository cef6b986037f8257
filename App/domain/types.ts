/** The shared types and what belongs to them under one import. */
export * from "./bag/basketErrors";
export * from "./bag/coupons";
export * from "./credit/movements";
export * from "./filters/convertRefinementsToMap";
export * from "./graphql/documents.generated";
export * from "./graphql/operations.generated";
export * from "./session/UserAuthType";
