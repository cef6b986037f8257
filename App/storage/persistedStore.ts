import { proxy, subscribe } from "valtio";
import { persistStorageEngine } from "./persistence";
import { parseStored } from "./storedObject";

/** An observable store that survives restarts, whole in one entry. */
export function persistedStore<State extends object>(name: string, initial: State): State {
  const store = proxy({ ...initial, ...restore(name, initial) });
  subscribe(store, () => persistStorageEngine.setItem(name, JSON.stringify(store)));
  return store;
}

/** The stored fields, without those that another version kept in another form. */
function restore(name: string, initial: object) {
  const stored = Object.entries(parseStored<object>(persistStorageEngine.getItem(name)) ?? {});
  const kinds: Record<string, unknown> = { ...initial };
  return Object.fromEntries(
    stored.filter(([field, value]) => kinds[field] === undefined || kindOf(value) === kindOf(kinds[field])),
  );
}

const kindOf = (value: unknown) => (Array.isArray(value) ? "list" : typeof value);
