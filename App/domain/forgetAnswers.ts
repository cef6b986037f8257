import { apolloClient } from "./graphql/client";
import { clearQueryCache } from "./queryClient";

/** Empties what servers told, on the device too; the session stays. Screens in front ask anew, and show when that fails. */
export const forgetAnswers = () =>
  Promise.allSettled([clearQueryCache({ refetch: true }), apolloClient.resetStore()]);
