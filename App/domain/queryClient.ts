import { currentVersion } from "@platform/appVersion";
import { clientPersister } from "@storage";
import { type InfiniteData, QueryClient } from "@tanstack/react-query";
import type { PersistedClient, PersistQueryClientOptions } from "@tanstack/react-query-persist-client";

const DAY = 24 * 60 * 60 * 1000;

/** First elements of the keys that stay in memory: card data, and answers that are large and made anew. */
const inMemory = new Set<unknown>([
  "credit",
  "getMarvosaCardTransactions",
  "getDebitCards",
  "paymentInstruments",
  "orders",
  "order_details",
  "startup",
  "bagProducts",
  "reverse-geocode",
  "directions",
]);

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
      shouldDehydrateQuery: ({ queryKey, state: { data } }) =>
        data !== undefined && !(data instanceof Set) && !inMemory.has(queryKey[0]), // JSON has no sets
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
  const queries = clientState.queries.map((query) => ({
    ...query,
    state: { ...query.state, ...good, data: firstPage(query.state.data) },
  }));
  return { ...client, clientState: { ...clientState, queries } };
}

/** A list that was followed to its end is large: the device keeps its beginning, the rest comes as before. */
function firstPage(data: unknown) {
  if (!data || typeof data !== "object" || !("pages" in data && "pageParams" in data)) return data;
  const { pages, pageParams } = data as InfiniteData<unknown>;
  return { pages: pages.slice(0, 1), pageParams: pageParams.slice(0, 1) };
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
