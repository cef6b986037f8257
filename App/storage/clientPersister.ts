import type { PersistedClient, Persister } from "@tanstack/react-query-persist-client";
import { setAsyncStorageItem, storage } from "./keyValue";
import { parseStored } from "./storedObject";

const KEY = "query-cache";
const INTERVAL = 1000;

let waiting: PersistedClient | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Keeps the query cache: at most one write a second, always of the newest state. */
export const clientPersister = {
  persistClient(client) {
    waiting = client;
    timer ??= setTimeout(flush, INTERVAL);
  },
  restoreClient() {
    const client = parseStored<PersistedClient>(storage.getString(KEY));
    const queries = client?.clientState?.queries;
    if (!queries) return undefined;
    // After the clock was set back, what is "from tomorrow" would count as fresh until then.
    const known = queries.filter(({ state }) => state.dataUpdatedAt <= Date.now());
    return { ...client, clientState: { ...client.clientState, queries: known } };
  },
  removeClient() {
    forgetWaiting();
    storage.remove(KEY);
  },
  /** Writes what waits at once. */
  flush,
} satisfies Persister & { flush(): void };

function flush() {
  const client = waiting;
  forgetWaiting();
  if (client) setAsyncStorageItem(KEY, client);
}

function forgetWaiting() {
  clearTimeout(timer);
  timer = undefined;
  waiting = undefined;
}
