/*
 * Tests the browser's secret store on an IndexedDB held in memory. `openPage` loads the module
 * afresh, with no opened vault and an empty memory, while the database stays, so two calls act as
 * two pages of one browser. `everythingOnDisk` reads the tables directly, to show what is really
 * kept.
 */
import "fake-indexeddb/auto";

/** The module as a page that was just opened has it. */
function openPage() {
  let page: typeof import("./secureStore.web") | undefined;
  jest.isolateModules(() => {
    page = require("./secureStore.web");
  });
  // TypeScript doesn't see the assignment inside the callback, hence the cast.
  return (page as typeof import("./secureStore.web")).openSecureStore;
}

async function everythingOnDisk() {
  // Creates no tables, so the module must have written something first.
  const open = indexedDB.open("secure-store");
  const database = await new Promise<IDBDatabase>((resolve) => {
    open.onsuccess = () => resolve(open.result);
  });
  const read = (table: string) =>
    new Promise<unknown[]>((resolve) => {
      const request = database.transaction(table).objectStore(table).getAll();
      request.onsuccess = () => resolve(request.result);
    });
  return { keys: (await read("keys")) as CryptoKey[], entries: await read("entries") };
}

test("a secret outlives the page, and what is kept of it can't be read", async () => {
  await openPage()("credit").set("token", "secret-ñ");

  expect(await openPage()("credit").get("token")).toBe("secret-ñ");
  const { keys, entries } = await everythingOnDisk();
  // Two pages have opened by now, and still there is one key, whose bytes can't be exported.
  expect(keys.map((key) => key.extractable)).toEqual([false]);
  const bytes = entries.map((entry) => Buffer.from((entry as { text: ArrayBuffer }).text).toString());
  expect(bytes).toHaveLength(1);
  expect(bytes[0]).not.toContain("secret");
});

test("stores of different names share nothing", async () => {
  const open = openPage();
  await open().set("basket-id", "default");
  await open("credit").set("basket-id", "credit");

  await open("credit").remove("basket-id");

  expect(await open().get("basket-id")).toBe("default");
  expect(await open("credit").get("basket-id")).toBeUndefined();
});

test("two pages that open for the first time at once agree on the key", async () => {
  // An empty database: with a key left by an earlier test, the two pages would have nothing to
  // agree on.
  globalThis.indexedDB = new IDBFactory();
  const [one, other] = [openPage()(), openPage()()];
  await Promise.all([one.set("a", "1"), other.set("b", "2")]);

  // Each page reads what the other encrypted, which fails unless both use the same key.
  expect(await one.get("b")).toBe("2");
  expect(await other.get("a")).toBe("1");
});

test("where the page may keep nothing, a secret lasts as long as the page", async () => {
  const { indexedDB } = globalThis;
  // Opening the vault now fails, which sends the secrets to the module's memory.
  Object.assign(globalThis, { indexedDB: undefined });
  try {
    const open = openPage();
    await open().set("token", "secret");

    expect(await open().get("token")).toBe("secret");
    expect(await openPage()().get("token")).toBeUndefined();
  } finally {
    Object.assign(globalThis, { indexedDB });
  }
});
