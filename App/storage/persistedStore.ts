import { proxy, subscribe } from "valtio";
import { persistStorageEngine } from "./persistence";
import { parseStored } from "./storedObject";

const resets = new Map<string, () => void>();

/** An observable store that survives restarts, whole in one entry. */
export function persistedStore<State extends object>(name: string, initial: State): State {
  const store = proxy({ ...initial, ...restore(name, initial) });
  subscribe(store, () => persistStorageEngine.setItem(name, JSON.stringify(store)));
  const fresh = JSON.stringify(initial); // a list that the store was given before would come back as it is by now
  resets.set(name, () => Object.assign(store, JSON.parse(fresh)));
  return store;
}

/** Removes entries, and what the stores among them hold in memory. */
export function forgetEntries(names: string[]) {
  for (const name of names) {
    persistStorageEngine.removeItem(name); // first: a device without room refuses the empty state
    resets.get(name)?.();
  }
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
