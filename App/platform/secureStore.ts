/*
 * Keeps secrets through expo-secure-store, with `answeringStore` around the three calls.
 */
import {
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
  WHEN_UNLOCKED_THIS_DEVICE_ONLY,
} from "expo-secure-store";
import { answeringStore } from "./answeringStore";
import type { OpenSecureStore } from "./secureStore.types";

/** An iPhone's backup doesn't take them to another one. */
const keychainAccessible = WHEN_UNLOCKED_THIS_DEVICE_ONLY;

export const openSecureStore: OpenSecureStore = (name) => {
  // Entries are found only under the service they were written with, so the three calls share
  // these options. Without a name the library's own default applies.
  const options = { keychainAccessible, ...(name && { keychainService: name }) };
  return answeringStore({
    get: async (key) => (await getItemAsync(key, options)) ?? undefined,
    set: (key, value) => setItemAsync(key, value, options),
    remove: (key) => deleteItemAsync(key, options),
  });
};
