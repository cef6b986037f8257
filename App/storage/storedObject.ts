/*
 * Converts between objects and the JSON text they are stored as, for plain callers and for a live
 * hook. `Value` is not checked at run time: callers only know that they get some object or list.
 */
import { useCallback, useMemo } from "react";
import { type MMKV, useMMKVString } from "react-native-mmkv";
import type { StoredValue } from "./keyValue";

export const keep = (store: MMKV, key: string, value: StoredValue) =>
  store.set(key, typeof value === "object" ? JSON.stringify(value) : value);

/** An object or a list that was kept as JSON text. An entry that holds none counts as absent. */
export function parseStored<Value>(text: string | null | undefined): Value | undefined {
  if (!text) return undefined;
  try {
    const value = JSON.parse(text);
    return typeof value === "object" && value !== null ? value : undefined;
  } catch {
    return undefined;
  }
}

export function useStoredObject<Value extends object>(key: string, store: MMKV) {
  const [text] = useMMKVString(key, store);
  // Parsed again only when the text changes, so the object stays the same one between renders.
  const value = useMemo(() => parseStored<Value>(text), [text]);
  const setValue = useCallback(
    (next: Value | undefined) => (next ? keep(store, key, next) : void store.remove(key)),
    [store, key],
  );
  return [value, setValue] as const;
}
