/*
 * Two adapters over the same default store, so their keys must not collide. One answers with
 * promises and gives undefined for an absent key, the other answers at once and gives null.
 */
import { setAsyncStorageItem, storage } from "./keyValue";

/** Keeps the state store. */
export const reduxStorage = {
  async setItem(key: string, text: string) {
    storage.set(key, text);
    return true;
  },
  getItem: async (key: string) => storage.getString(key),
  async removeItem(key: string) {
    storage.remove(key);
  },
};

/** Keeps the observable stores. */
export const persistStorageEngine = {
  getItem: (key: string) => storage.getString(key) ?? null,
  setItem: (key: string, text: string) => setAsyncStorageItem(key, text),
  removeItem(key: string) {
    storage.remove(key);
  },
  getAllKeys: () => storage.getAllKeys(),
};
