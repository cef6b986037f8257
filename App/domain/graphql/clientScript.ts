export { apolloClient } from "./client";
export * from "./documents.generated";
