import { useMMKVBoolean, useMMKVString } from "react-native-mmkv";
import { AsyncStorageKeys } from "./keys";
import { openStore } from "./openStore";
import { keep, useStoredObject } from "./storedObject";

export { AsyncStorageKeys };

export const TimeoutKeys = {
  lastTimeUpdateNotificationShown: "last-time-update-notification-shown",
} as const;

export type StoredValue = string | number | boolean | object;

/** What the app remembers between launches. Not encrypted: secrets go to the secure store. */
export const storage = openStore();

/** Nothing was kept when this run began: the app has just been installed. */
export const isFirstStart = storage.getAllKeys().length === 0;

export const getAsyncStorageItem = (key: string) => storage.getString(key) ?? null;
export const getAsyncStorageNumber = (key: string) => storage.getNumber(key) ?? null;
export const getAsyncStorageItemBoolean = (key: string) => storage.getBoolean(key) ?? false;

export const setAsyncStorageItem = (key: string, value: StoredValue) => keep(storage, key, value);

export function removeAsyncStorageItem(key: string) {
  storage.remove(key);
}

export function clearAsyncStorage() {
  // One by one: in the browser the live hooks don't hear of "clearAll".
  for (const key of storage.getAllKeys()) storage.remove(key);
}

export const getRememberUserCredentials = () =>
  getAsyncStorageItemBoolean(AsyncStorageKeys.rememberUserCredentials);
export const setRememberUserCredentials = (remember: boolean) =>
  setAsyncStorageItem(AsyncStorageKeys.rememberUserCredentials, remember);

/** Live hooks: they render again whenever the key changes. Setting `undefined` deletes the key. */
export const useAsyncStorageString = (key: string) => useMMKVString(key, storage);
export const useAsyncStorageBoolean = (key: string) => useMMKVBoolean(key, storage);
export const useAsyncStorageObject = <Value extends object>(key: string) =>
  useStoredObject<Value>(key, storage);

export function useSupportedLanguages() {
  const [languages, setLanguages] = useAsyncStorageObject<string[]>(AsyncStorageKeys.supportedLanguages);
  return [Array.isArray(languages) ? languages : [], setLanguages] as const;
}
