/*
 * Loads who is signed in and offers it to the screens through one query. The stored user id and
 * the guest state form its key, so signing in or out moves the hook to another entry instead of
 * showing the former person's. Its loader also stores the name for a later greeting.
 */
import { AsyncStorageKeys, setAsyncStorageItem, useAsyncStorageString } from "@storage";
import { queryOptions, useQuery } from "@tanstack/react-query";
import { useSignedInCustomer } from "../clients/asker";
import { loadClient } from "../graphql/laterClient";
import { USER_INFO } from "./userQueries";

export const generateUserInfoQuery = (userId?: string, isGuest?: boolean) =>
  queryOptions({
    queryKey: [...USER_INFO, { userId, isGuest }],
    queryFn: () => (isGuest ? null : loadUserInfo()),
    meta: { keepOnDevice: true },
  });

/** Who is signed in: null for a guest, missing while it loads. */
export function useUserInfo() {
  const [userId] = useAsyncStorageString(AsyncStorageKeys.userId);
  const isGuest = !useSignedInCustomer();
  const { data, isLoading, refetch } = useQuery(generateUserInfoQuery(userId, isGuest));
  return { userInfo: data, user: data, isLoading, refetch };
}

async function loadUserInfo() {
  const { apolloClient, GetUserInfoDocument } = await loadClient();
  const { data } = await apolloClient.query({ query: GetUserInfoDocument, fetchPolicy: "no-cache" });
  // Throwing leaves the query failed, so that an answer without a user isn't stored as one with
  // empty fields.
  if (data && !data.getUserInfo) throw new Error("The answer tells nothing of the user");
  const { customerId, email, familyName, givenName, name, validated } = data?.getUserInfo ?? {};
  // Greets the user at the next biometric sign-in, also after a sign-out.
  if (name) setAsyncStorageItem(AsyncStorageKeys.lastUserLoggedInName, name);
  // Picks the fields by name, so nothing else of the answer is cached.
  return { customerId, email, familyName, givenName, name, validated };
}
