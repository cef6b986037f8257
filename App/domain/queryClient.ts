import { currentVersion } from "@platform/appVersion";
import { clientPersister } from "@storage";
import { QueryClient } from "@tanstack/react-query";
import type { PersistedClient, PersistQueryClientOptions } from "@tanstack/react-query-persist-client";

const DAY = 24 * 60 * 60 * 1000;

/** First elements of the keys under which card data lies: it stays in memory. */
const cardData = new Set<unknown>(["credit", "getMarvosaCardTransactions", "getDebitCards"]);

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      gcTime: DAY,
      staleTime: 15_000,
      retry: false,
      // Without a network a request fails and says so; it doesn't wait in silence.
      networkMode: "always",
      refetchOnReconnect: true,
    },
    mutations: { networkMode: "always" },
    dehydrate: {
      shouldDehydrateQuery: ({ queryKey, state }) => state.data !== undefined && !cardData.has(queryKey[0]),
      shouldDehydrateMutation: () => false,
    },
  },
});

export const persistOptions: Omit<PersistQueryClientOptions, "queryClient"> = {
  persister: {
    ...clientPersister,
    persistClient: (client) => clientPersister.persistClient(withoutFailures(client)),
  },
  maxAge: DAY,
  buster: currentVersion,
};

/** The last good answers: a failure carries its request, and that the session's token. */
function withoutFailures({ clientState, ...client }: PersistedClient): PersistedClient {
  const good = { status: "success", error: null, fetchFailureCount: 0, fetchFailureReason: null } as const;
  const queries = clientState.queries.map((query) => ({ ...query, state: { ...query.state, ...good } }));
  return { ...client, clientState: { ...clientState, queries } };
}

/**
 * Forgets every answer, on the device too. Screens in front lose theirs at once and, unless told to
 * `refetch`, wait for a later fetch: after a sign-out there is no session to ask with yet.
 */
export async function clearQueryCache({ refetch = false } = {}) {
  const cache = queryClient.getQueryCache();
  for (const query of cache.getAll()) {
    query.reset();
    if (query.getObserversCount() === 0) cache.remove(query);
  }
  queryClient.getMutationCache().clear();
  clientPersister.removeClient();
  if (refetch) await queryClient.refetchQueries({ type: "active" });
}
