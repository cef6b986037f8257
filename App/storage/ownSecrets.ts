import type { SecureStore } from "@platform/secureStore.types";
import { isFirstStart } from "./keyValue";

/**
 * The store without what an app that was deleted has left: iPhones keep its secrets, and would give the next owner
 * the session and password of the last.
 */
export function ownSecrets(store: SecureStore, keys: readonly string[]): SecureStore {
  if (!isFirstStart) return store;
  const forgotten = Promise.allSettled(keys.map(store.remove));
  return {
    get: (key) => forgotten.then(() => store.get(key)),
    set: (key, value) => forgotten.then(() => store.set(key, value)),
    remove: store.remove,
  };
}
