/*
 * Reads the signed-in user's store card profile through a query whose key holds the user id and
 * whether it is a guest, so a change of person leads to another entry. A guest gets null without a
 * request.
 */
import { AsyncStorageKeys, useAsyncStorageString } from "@storage";
import { useQuery } from "@tanstack/react-query";
import { useSignedInCustomer } from "../clients/asker";
import { loadClient } from "../graphql/laterClient";

export const generateCreditProfileQueryKey = (userId?: string, isGuest?: boolean) => [
  "creditProfile",
  { isGuest, userId },
];

/** The user as a holder of store cards; null for whoever has none. */
export function useCreditProfile() {
  const [userId] = useAsyncStorageString(AsyncStorageKeys.userId);
  const isGuest = !useSignedInCustomer();
  return useQuery({
    queryKey: generateCreditProfileQueryKey(userId, isGuest),
    queryFn: () => (isGuest ? null : loadCreditProfile()),
    meta: { keepOnDevice: true },
  });
}

async function loadCreditProfile() {
  const { apolloClient, GetCreditProfileDocument } = await loadClient();
  const { data } = await apolloClient.query({ query: GetCreditProfileDocument, fetchPolicy: "no-cache" });
  // An answer without this field is an error, not a user without cards: null would be stored as a
  // valid result.
  if (data && !data.getCreditProfile) throw new Error("The answer tells nothing of store cards");
  const creditProfile = data?.getCreditProfile?.creditProfile;
  if (!creditProfile) return null;
  const { cellPhone, email, firstName, lastName } = creditProfile;
  // Only these four fields reach the query's cache, whatever else the answer holds.
  return { cellPhone, email, firstName, lastName };
}
