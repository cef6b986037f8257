import { hideError } from "@lib/ToastHelper";
import { currentVersion } from "@platform/appVersion";
import { clientPersister } from "@storage";
import {
  type DehydratedState,
  hydrate,
  type InfiniteData,
  MutationCache,
  QueryClient,
} from "@tanstack/react-query";
import {
  type PersistedClient,
  type Persister,
  persistQueryClientSave,
} from "@tanstack/react-query-persist-client";

const DAY = 24 * 60 * 60 * 1000;

/** Of the lists that somebody opened, the device keeps the last ones: all of them are read at each start. */
const MOST_OF_A_KIND = 3;

type Meta = {
  /**
   * The answer, or only these fields of it, is written to the device and shows at once at the next start. What a query
   * that says nothing gets stays in memory, as card data, addresses and orders have to.
   */
  keepOnDevice?: boolean | string[];
  /** Comes after all that the screens ask for. */
  patient?: true;
};

declare module "@tanstack/react-query" {
  interface Register {
    queryMeta: Meta;
  }
}

export const queryClient = new QueryClient({
  mutationCache: new MutationCache({ onMutate: hideError }),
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
      shouldDehydrateQuery: ({ meta, state }) => Boolean(meta?.keepOnDevice) && state.data !== undefined,
      shouldDehydrateMutation: () => false,
    },
  },
});

const persister: Persister = {
  ...clientPersister,
  persistClient: (client) => clientPersister.persistClient(withoutFailures(client)),
};

/** Saves what is known with each answer that the device keeps. A question, or an answer it doesn't keep, changes nothing. */
export const followQueries = () =>
  queryClient.getQueryCache().subscribe((event) => {
    const isNews = event.type === "removed" || (event.type === "updated" && event.action.type !== "fetch");
    if (!isNews || !event.query.meta?.keepOnDevice) return;
    void persistQueryClientSave({ queryClient, persister, buster: currentVersion });
  });

/** Brings back what the last run knew, unless it was another version's. */
export function restoreQueries() {
  try {
    const kept = clientPersister.restoreClient();
    if (!kept) return;
    if (kept.buster === currentVersion) return hydrate(queryClient, kept.clientState);
  } catch {} // spoilt on the device
  clientPersister.removeClient();
}

/** The last good answers: a failure carries its request, and that the session's token. */
function withoutFailures({ clientState, ...client }: PersistedClient): PersistedClient {
  const good = { status: "success", error: null, fetchFailureCount: 0, fetchFailureReason: null } as const;
  const queries = newestOfEachKind(clientState.queries).map((query) => ({
    ...query,
    state: { ...query.state, ...good, data: keptOf(query.state.data, query.meta) },
  }));
  return { ...client, clientState: { ...clientState, queries } };
}

/** What an answer is stands first in its key, as ["products", "getProductSearch"] or ["stores"]; then comes which one. */
function newestOfEachKind(queries: DehydratedState["queries"]) {
  const counts: Record<string, number> = {};
  const newestFirst = [...queries].sort((one, other) => other.state.dataUpdatedAt - one.state.dataUpdatedAt);
  return newestFirst.filter(({ queryKey }) => {
    const kind = queryKey
      .slice(0, 2)
      .filter((part) => typeof part === "string")
      .join();
    counts[kind] = (counts[kind] ?? 0) + 1;
    return counts[kind] <= MOST_OF_A_KIND;
  });
}

function keptOf(data: unknown, { keepOnDevice }: Meta = {}) {
  if (!Array.isArray(keepOnDevice)) return firstPage(data);
  return Object.fromEntries(Object.entries(data ?? {}).filter(([field]) => keepOnDevice.includes(field)));
}

/** A list that was followed to its end is large: the device keeps its beginning, the rest comes as before. */
function firstPage(data: unknown) {
  if (!data || typeof data !== "object" || !("pages" in data && "pageParams" in data)) return data;
  const { pages, pageParams } = data as InfiniteData<unknown>;
  return { pages: pages.slice(0, 1), pageParams: pageParams.slice(0, 1) };
}

/**
 * Forgets every answer, on the device too. Screens in front lose theirs at once and wait for a later fetch: after a
 * sign-out there is no session to ask with yet.
 */
export function clearQueryCache() {
  for (const query of queryClient.getQueryCache().getAll()) query.reset();
  queryClient.getMutationCache().clear();
  forgetUnusedQueries();
}

/** What nobody reads or waits for goes, on the device too. */
export function forgetUnusedQueries() {
  queryClient.removeQueries({ fetchStatus: "idle", predicate: (query) => !query.getObserversCount() });
  clientPersister.removeClient();
}
