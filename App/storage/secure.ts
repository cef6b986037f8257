import { openPasswordStore } from "@platform/passwordStore";
import { openSecureStore } from "@platform/secureStore";
import { SecureStorageKeys } from "./keys";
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
const ignore = () => undefined;

/** What the key store didn't take, as on a phone set up from a backup: it lasts as long as the app runs. */
const unwritten = new Map<string, string>();

/** A key store that fails counts as an empty one: the caller goes on. */
export const getSecureItem = async (key: string) => unwritten.get(key) ?? storeOf(key).get(key).catch(ignore);

export async function setSecureItem(key: string, value: string) {
  const store = storeOf(key);
  const write = async () => {
    const former = await store.get(key);
    await store.set(key, value);
    const kept = await store.get(key); // some fail without a word
    // Another page of the browser may have written meanwhile.
    return kept === value || (kept !== undefined && kept !== former);
  };
  if (await write().catch(ignore)) return void unwritten.delete(key);
  unwritten.set(key, value);
  await store.remove(key).catch(ignore); // a former user's must not come back with the next start
}

export async function removeSecureItem(key: string) {
  unwritten.delete(key);
  await storeOf(key).remove(key).catch(ignore);
}

export const getToken = () => getSecureItem(SecureStorageKeys.accessToken);
export const setToken = (token: string) => setSecureItem(SecureStorageKeys.accessToken, token);
export const removeToken = () => removeSecureItem(SecureStorageKeys.accessToken);

export async function clearSecureStorage() {
  await Promise.all(Object.values(SecureStorageKeys).map(removeSecureItem));
}
