import { openPasswordStore } from "@platform/passwordStore";
import { openSecureStore } from "@platform/secureStore";

export const SecureStorageKeys = {
  accessToken: "access-token",
  refreshToken: "refresh-token",
  username: "username",
  password: "password",
} as const;

export const secureStorageOptions = {
  sharedPreferencesName: "creditQZVSharedPref",
  keychainService: "creditQZVKeychain",
};
export const creditOptions = { ...secureStorageOptions };

const store = openSecureStore(secureStorageOptions.keychainService);
const passwords = openPasswordStore(secureStorageOptions.keychainService);
const storeOf = (key: string) => (key === SecureStorageKeys.password ? passwords : store);
const ignore = () => undefined;

/** A key store that fails counts as an empty one: the caller goes on. */
export const getSecureItem = (key: string) => storeOf(key).get(key).catch(ignore);
export const setSecureItem = (key: string, value: string) => storeOf(key).set(key, value).catch(ignore);
export const removeSecureItem = (key: string) => storeOf(key).remove(key).catch(ignore);

export const getToken = () => getSecureItem(SecureStorageKeys.accessToken);
export const setToken = (token: string) => setSecureItem(SecureStorageKeys.accessToken, token);
export const removeToken = () => removeSecureItem(SecureStorageKeys.accessToken);

export async function clearSecureStorage() {
  await Promise.all(Object.values(SecureStorageKeys).map(removeSecureItem));
}
