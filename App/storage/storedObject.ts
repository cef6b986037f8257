import { useCallback, useMemo } from "react";
import { type MMKV, useMMKVString } from "react-native-mmkv";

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

export function useStoredObject<Value>(key: string, store: MMKV) {
  const [text, setText] = useMMKVString(key, store);
  const value = useMemo(() => parseStored<Value>(text), [text]);
  const setValue = useCallback(
    (next: Value | undefined) => setText(JSON.stringify(next ?? undefined)),
    [setText],
  );
  return [value, setValue] as const;
}
