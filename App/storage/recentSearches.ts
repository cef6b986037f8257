/*
 * Keeps unique search terms in the default store. Separate remote settings limit how many are
 * stored and how many are shown.
 */
import { useRemoteConfigValue } from "@config/remoteConfig";
import { AsyncStorageKeys, getAsyncStorageItem, useAsyncStorageObject } from "./keyValue";
import { parseStored } from "./storedObject";

const terms = (stored: unknown) =>
  Array.isArray(stored) ? stored.filter((term): term is string => typeof term === "string") : [];
const storedTerms = () => terms(parseStored(getAsyncStorageItem(AsyncStorageKeys.recentSearches)));

/** The last search terms, newest first. */
export function useRecentSearches() {
  const toSave = useRemoteConfigValue("MAX_RECENT_SEARCHES_TO_SAVE");
  const toShow = useRemoteConfigValue("MAX_RECENT_SEARCHES_TO_SHOW");
  const [stored, setStored] = useAsyncStorageObject<string[]>(AsyncStorageKeys.recentSearches);

  // A Set keeps the first occurrence, so a term added again moves to the front. Cutting comes
  // last, so duplicates take up no room.
  const setRecentSearches = (list: string[]) => setStored([...new Set(list)].slice(0, toSave));

  return {
    recentSearches: terms(stored).slice(0, toShow),
    setRecentSearches,
    // Starts from the store, as the rendered list may be outdated and is cut for display.
    addRecentSearch: (term: string) => setRecentSearches([term, ...storedTerms()]),
    removeRecentSearch: (term: string) => setRecentSearches(storedTerms().filter((other) => other !== term)),
    clearRecentSearches: () => setRecentSearches([]),
  };
}
