import type { OpenSecureStore } from "./secureStore.types";

/** A page can't make sure that its owner is there before it reads a password: it is forgotten with the page. */
export const openPasswordStore: OpenSecureStore = () => {
  const memory = new Map<string, string>();
  return {
    get: async (key) => memory.get(key),
    set: async (key, value) => void memory.set(key, value),
    remove: async (key) => void memory.delete(key),
  };
};
