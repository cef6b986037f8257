import type { PersistedClient, Persister } from "@tanstack/react-query-persist-client";
import { setAsyncStorageItem, storage } from "./keyValue";
import { parseStored } from "./storedObject";

const KEY = "query-cache";
const INTERVAL = 1000;
const DAY = 24 * 60 * 60 * 1000;

let waiting: PersistedClient | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Keeps the query cache: at most one write a second, always of the newest state. */
export const clientPersister = {
  persistClient(client) {
    waiting = client;
    timer ??= setTimeout(flush, INTERVAL);
  },
  /** Without the answers that are older than a day. */
  restoreClient() {
    const client = parseStored<PersistedClient>(storage.getString(KEY));
    const queries = client?.clientState?.queries;
    if (!queries) return undefined;
    const known = queries.filter(({ state }) => {
      const age = Date.now() - state.dataUpdatedAt;
      // After the clock was set back, what is "from tomorrow" would count as fresh until then.
      return age >= 0 && age <= DAY;
    });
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
