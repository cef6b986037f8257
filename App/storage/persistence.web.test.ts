/*
 * Checks the persisted query cache and the observable stores against the browser's storage. The
 * cache tests run on fake timers and tell states apart by their `buster`, which a restore passes
 * through unchanged. The last group puts raw text into the store and looks at what a new
 * observable store makes of it.
 */
import type { DehydratedState } from "@tanstack/react-query";
import type { PersistedClient } from "@tanstack/react-query-persist-client";
import { clientPersister } from "./clientPersister";
import { storage } from "./keyValue";
import { persistedStore } from "./persistedStore";

const cache = (buster: string): PersistedClient => ({
  buster,
  timestamp: 1,
  clientState: { queries: [], mutations: [] },
});
const saved = () => clientPersister.restoreClient()?.buster;

describe("the query cache", () => {
  beforeEach(() => void jest.useFakeTimers());
  afterEach(() => {
    // Also cancels a write that still waits, so that the next test doesn't inherit it.
    clientPersister.removeClient();
    jest.useRealTimers();
  });

  test("is written once a second, with its newest state", () => {
    const write = jest.spyOn(Storage.prototype, "setItem");
    clientPersister.persistClient(cache("1"));
    jest.advanceTimersByTime(900);
    // The timer of the first call goes on: the write comes after 900 + 100 ms, not a full second
    // after this call.
    clientPersister.persistClient(cache("2"));
    expect(saved()).toBeUndefined();
    jest.advanceTimersByTime(100);
    expect(saved()).toBe("2");

    clientPersister.persistClient(cache("3"));
    jest.advanceTimersByTime(999);
    expect(saved()).toBe("2");
    jest.advanceTimersByTime(1);
    expect(saved()).toBe("3");
    expect(write).toHaveBeenCalledTimes(2);
    write.mockRestore();
  });

  test("is written at once when asked, and not again", () => {
    clientPersister.persistClient(cache("1"));
    clientPersister.flush();
    expect(saved()).toBe("1");

    // Had the flush left its timer and the waiting state behind, running the timers would bring
    // the entry back.
    storage.clearAll();
    jest.runAllTimers();
    expect(saved()).toBeUndefined();
  });

  test("doesn't come back after its removal", () => {
    clientPersister.persistClient(cache("former user"));
    clientPersister.removeClient();
    jest.runAllTimers();
    expect(saved()).toBeUndefined();
  });

  test("comes back without what is older than a day, or newer than the clock, which was set back", () => {
    const query = (dataUpdatedAt: number) => ({ queryKey: [], queryHash: "", state: { dataUpdatedAt } });
    // An age of 0 is kept, -1000 lies one second in the future, and 25 hours exceed the limit of
    // 24, so only the first query returns.
    const ages = [0, -1000, 25 * 60 * 60 * 1000];
    const queries = ages.map((age) => query(Date.now() - age)) as unknown as DehydratedState["queries"];
    clientPersister.persistClient({ ...cache("1"), clientState: { queries, mutations: [] } });
    clientPersister.flush();
    expect(clientPersister.restoreClient()?.clientState.queries).toEqual([queries[0]]);
  });

  test("keeps what was saved when there is no room for more", () => {
    clientPersister.persistClient(cache("1"));
    clientPersister.flush();
    const full = jest.spyOn(Storage.prototype, "setItem").mockImplementation(() => {
      throw new DOMException("Full", "QuotaExceededError");
    });
    clientPersister.persistClient(cache("2"));
    expect(clientPersister.flush).not.toThrow();
    full.mockRestore();
    // Looks into the browser's storage itself, since a restore would give the second state from
    // memory. `\W+` spans the escaped quotes and the colon between name and value.
    expect(JSON.stringify(localStorage)).toMatch(/buster\W+1/);
  });
});

// A field without a default, such as `later`, is taken as it is. In the third row null is no list,
// so `ids` keeps its default, while 30 is a number like 20 and replaces it.
test.each<[string, string, object]>([
  ["what was kept", '{"ids":["1"],"later":true}', { ids: ["1"], size: 20, later: true }],
  ["nothing of a broken entry", '{"ids":', { ids: [], size: 20 }],
  ["no field of another form", '{"ids":null,"size":30}', { ids: [], size: 30 }],
])("an observable store starts with %s", (_, entry, state) => {
  storage.set("seen", entry);

  expect(persistedStore("seen", { ids: [] as string[], size: 20 })).toEqual(state);
});
