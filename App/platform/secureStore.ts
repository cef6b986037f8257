import { deleteItemAsync, getItemAsync, setItemAsync } from "expo-secure-store";
import { answeringStore } from "./answeringStore";
import type { OpenSecureStore } from "./secureStore.types";

export const openSecureStore: OpenSecureStore = (name) => {
  const options = name ? { keychainService: name } : {};
  return answeringStore({
    get: async (key) => (await getItemAsync(key, options)) ?? undefined,
    set: (key, value) => setItemAsync(key, value, options),
    remove: (key) => deleteItemAsync(key, options),
  });
};
