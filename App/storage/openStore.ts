/*
 * Wraps an MMKV store so that a refused write doesn't throw: the value goes into a map in memory,
 * which the reads consult before the store. Members without a replacement here go straight to the
 * store.
 */
import { type Configuration, createMMKV, type MMKV } from "react-native-mmkv";

type Value = Parameters<MMKV["set"]>[1];

/** A store that takes whatever it is given: what the device has no room for lasts until the app ends. */
export function openStore(configuration?: Configuration): MMKV {
  const store = createMMKV(configuration);
  const unwritten = new Map<string, Value>();
  const listeners = new Set<(key: string) => void>();
  const tell = (key: string) => {
    for (const listener of listeners) listener(key);
  };

  const own: Partial<MMKV> = {
    getString: (key) => (unwritten.get(key) as string | undefined) ?? store.getString(key),
    getNumber: (key) => (unwritten.get(key) as number | undefined) ?? store.getNumber(key),
    getBoolean: (key) => (unwritten.get(key) as boolean | undefined) ?? store.getBoolean(key),
    contains: (key) => unwritten.has(key) || store.contains(key),
    getAllKeys: () => [...new Set([...store.getAllKeys(), ...unwritten.keys()])],
    set(key, value) {
      // First, so that a value held since an earlier refusal can't hide the one that is written
      // now.
      unwritten.delete(key);
      try {
        store.set(key, value);
      } catch {
        unwritten.set(key, value);
        // The write threw, so the listeners are told of the held value from here.
        tell(key);
      }
    },
    remove(key) {
      const wasUnwritten = unwritten.delete(key);
      const wasWritten = store.remove(key);
      if (wasUnwritten) tell(key);
      return wasUnwritten || wasWritten;
    },
    addOnValueChangedListener(listener) {
      const written = store.addOnValueChangedListener(listener);
      listeners.add(listener);
      return {
        remove() {
          written.remove();
          listeners.delete(listener);
        },
      };
    },
  };
  return new Proxy(store, {
    get(_, name) {
      if (name in own) return Reflect.get(own, name);
      const member = Reflect.get(store, name);
      // Bound to the real store, since `this` would otherwise be the proxy.
      return typeof member === "function" ? member.bind(store) : member;
    },
  });
}
