/*
 * Keeps secrets encrypted in IndexedDB, or in a plain map where the vault can't be opened. Each
 * call first awaits `vault`, then goes to one or the other. `openVault` finds or makes the one key
 * that all entries share, whatever the store's name.
 */
import { answeringStore } from "./answeringStore";
import type { OpenSecureStore } from "./secureStore.types";

type Sealed = { iv: Uint8Array<ArrayBuffer>; text: ArrayBuffer };

const ENTRIES = "entries";
const KEYS = "keys";
const KEY = "key";

/** Opened once. There is none where the page may not encrypt or keep data: secrets then last as long as it. */
let opening: Promise<Vault | undefined> | undefined;
const vault = () => {
  // The promise is kept, not its result, so calls made at the same time share one opening. A
  // failure is kept as well: the page then stays with `memory` throughout.
  opening ??= openVault().catch(() => undefined);
  return opening;
};
const memory = new Map<string, string>();

export const openSecureStore: OpenSecureStore = (name = "") => {
  // "token" becomes "credit/token" in the store "credit" and "/token" in the default one.
  const id = (key: string) => `${name}/${key}`;
  return answeringStore({
    async get(key) {
      const kept = await vault();
      return kept ? kept.get(id(key)) : memory.get(id(key));
    },
    async set(key, value) {
      const kept = await vault();
      if (kept) await kept.set(id(key), value);
      else memory.set(id(key), value);
    },
    async remove(key) {
      const kept = await vault();
      if (kept) await kept.remove(id(key));
      else memory.delete(id(key));
    },
  });
};

type Vault = Awaited<ReturnType<typeof openVault>>;

async function openVault() {
  const opened = indexedDB.open("secure-store", 1);
  // Runs before the opening succeeds, and only where the database doesn't exist yet at this
  // version.
  opened.onupgradeneeded = () => {
    opened.result.createObjectStore(KEYS);
    opened.result.createObjectStore(ENTRIES);
  };
  const database = await settled(opened);
  const table = (name: string, mode: IDBTransactionMode) =>
    database.transaction(name, mode).objectStore(name);

  // The browser keeps the key and uses it, but gives its bytes to nobody.
  const fresh = await crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, [
    "encrypt",
    "decrypt",
  ]);
  // Opened only after the key is made, since a transaction ends when it is left without requests.
  // Looking and adding share one transaction, and writers of a table take turns, so the second of
  // two new pages finds the first one's key and drops its own.
  const keys = table(KEYS, "readwrite");
  const kept: CryptoKey | undefined = await settled(keys.get(KEY));
  if (!kept) await settled(keys.add(fresh, KEY));
  const key = kept ?? fresh;

  return {
    async get(id: string) {
      const sealed: Sealed | undefined = await settled(table(ENTRIES, "readonly").get(id));
      if (!sealed) return undefined;
      // Rejects if the entry was changed or belongs to another key.
      const text = await crypto.subtle.decrypt({ name: "AES-GCM", iv: sealed.iv }, key, sealed.text);
      return new TextDecoder().decode(text);
    },
    async set(id: string, value: string) {
      // AES-GCM must not use an iv twice with one key, so each write draws a new one and stores it
      // beside the text.
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const text = await crypto.subtle.encrypt({ name: "AES-GCM", iv }, key, new TextEncoder().encode(value));
      await settled(table(ENTRIES, "readwrite").put({ iv, text } satisfies Sealed, id));
    },
    async remove(id: string) {
      await settled(table(ENTRIES, "readwrite").delete(id));
    },
  };
}

function settled<Result>(request: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}
