import { retryPromise, takingTurns } from "@lib/pure/promises";
import { openPasswordStore } from "@platform/passwordStore";
import { openSecureStore } from "@platform/secureStore";
import { SecureStorageKeys } from "./keys";
import { setAsyncStorageItem, storage } from "./keyValue";
import { ownSecrets } from "./ownSecrets";

export { SecureStorageKeys };

export const secureStorageOptions = {
  sharedPreferencesName: "creditQZVSharedPref",
  keychainService: "creditQZVKeychain",
};
export const creditOptions = { ...secureStorageOptions };

const store = ownSecrets(
  openSecureStore(secureStorageOptions.keychainService),
  Object.values(SecureStorageKeys),
);
const passwords = openPasswordStore(secureStorageOptions.keychainService);
const storeOf = (key: string) => (key === SecureStorageKeys.password ? passwords : store);

/** The answer of a key store that can't tell now: a locked phone's refuses, another is busy. Nobody's session ends by it. */
export const UNREADABLE = Symbol("unreadable");
export type Secret = string | undefined | typeof UNREADABLE;

/** What the key store didn't take, as on a phone set up from a backup: it lasts as long as the app runs. */
const unwritten = new Map<string, string>();

/** Says of a secret that it is gone, at once and also after a restart, whether the key store has deleted it or not. */
const markOf = (key: string) => `gone-${key}`;
export const giveUpSecret = (key: string) => setAsyncStorageItem(markOf(key), true);
export const isGivenUp = (key: string) => !unwritten.has(key) && storage.contains(markOf(key));

export async function readSecret(key: string): Promise<Secret> {
  if (isGivenUp(key)) return undefined;
  return unwritten.get(key) ?? retryPromise(() => storeOf(key).get(key), 2, 300).catch(() => UNREADABLE);
}

/** For whom "none" will do, delivered components among them. */
export async function getSecureItem(key: string) {
  const secret = await readSecret(key);
  return secret === UNREADABLE ? undefined : secret;
}

/** Changes take turns: a secret that is written once more must not replace a newer one. */
const inTurn = takingTurns(1);

export const setSecureItem = (key: string, value: string) => inTurn(() => write(key, value));

async function write(key: string, value: string) {
  const store = storeOf(key);
  const isKept = async () => {
    const former = await store.get(key);
    await store.set(key, value);
    const kept = await store.get(key); // some fail without a word
    // Another page of the browser may have written meanwhile.
    return kept === value || (kept !== undefined && kept !== former);
  };
  if (await isKept().catch(() => false)) {
    storage.remove(markOf(key));
    unwritten.delete(key);
    return;
  }
  await remove(key); // a former user's must not come back with the next start
  unwritten.set(key, value);
}

/** The key store may only have been locked, or busy. */
export const writeRefusedSecrets = () =>
  inTurn(async () => {
    for (const [key, value] of unwritten) await write(key, value);
  });

export function removeSecureItem(key: string) {
  unwritten.delete(key);
  giveUpSecret(key);
  return inTurn(() => remove(key));
}

async function remove(key: string) {
  unwritten.delete(key);
  giveUpSecret(key);
  await storeOf(key)
    .remove(key)
    .then(
      () => storage.remove(markOf(key)),
      () => {},
    );
}

export const getToken = () => getSecureItem(SecureStorageKeys.accessToken);
export const setToken = (token: string) => setSecureItem(SecureStorageKeys.accessToken, token);
export const removeToken = () => removeSecureItem(SecureStorageKeys.accessToken);

export async function clearSecureStorage() {
  await Promise.all(Object.values(SecureStorageKeys).map(removeSecureItem));
}
