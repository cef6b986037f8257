/*
 * Exercises the storage functions and hooks together in a browser environment: live updates, a
 * full device, malformed entries and recent searches. Most tests change an entry one way and read
 * it another, because mounted hooks and plain readers have to agree on it. Changes run inside
 * `act`, so that the hooks have rendered again before their result is read.
 */
import { act, renderHook } from "@testing-library/react";
import {
  AsyncStorageKeys,
  ConfigurationStorageKeys,
  clearAsyncStorage,
  getAsyncStorageItem,
  getAsyncStorageItemBoolean,
  getAsyncStorageNumber,
  persistStorageEngine,
  reduxStorage,
  removeAsyncStorageItem,
  setAsyncStorageItem,
  setConfigurationItem,
  useAppetize,
  useAsyncStorageBoolean,
  useAsyncStorageObject,
  useAsyncStorageString,
  useCardsTurnedOffTimestamps,
  useRecentSearches,
  useSupportedLanguages,
} from ".";

test("an absent key reads as null or false, but has no value in a live hook", () => {
  expect(getAsyncStorageItem("absent")).toBeNull();
  expect(getAsyncStorageNumber("absent")).toBeNull();
  expect(getAsyncStorageItemBoolean("absent")).toBe(false);
  // Undefined lets a component tell a key that was never set from a stored false, which the plain
  // reader can't.
  expect(renderHook(() => useAsyncStorageBoolean("absent")).result.current[0]).toBeUndefined();
});

test.each<[string, () => void, string | undefined]>([
  ["a writer", () => setAsyncStorageItem("key", "b"), "b"],
  ["a removal", () => removeAsyncStorageItem("key"), undefined],
  ["the clearing of the store", () => clearAsyncStorage(), undefined],
  ["the state store's adapter", () => void reduxStorage.setItem("key", "c"), "c"],
  ["the observable stores' adapter", () => persistStorageEngine.setItem("key", "d"), "d"],
])("a live hook follows %s", (_, change, value) => {
  // Set before the hook mounts: a hook that missed the change would still give "a".
  setAsyncStorageItem("key", "a");
  const { result } = renderHook(() => useAsyncStorageString("key"));

  act(change);

  expect(result.current[0]).toBe(value);
});

test("a live hook's setter without a value deletes the key", () => {
  const text = renderHook(() => useAsyncStorageString("text"));
  const object = renderHook(() => useAsyncStorageObject("object"));
  act(() => text.result.current[1]("a"));
  act(() => object.result.current[1]({ a: 1 }));
  expect(getAsyncStorageItem("object")).toBe('{"a":1}');

  act(() => text.result.current[1](undefined));
  act(() => object.result.current[1](undefined));

  expect([getAsyncStorageItem("text"), getAsyncStorageItem("object")]).toEqual([null, null]);
});

test("what a device has no room for lasts until the app ends, and goes like all else", () => {
  const { result } = renderHook(() => ({
    id: useAsyncStorageString("id")[0],
    isGuest: useAsyncStorageBoolean("isGuest")[0],
  }));
  act(() => setAsyncStorageItem("id", "a"));
  // From here on the browser refuses each write, so new values are held in memory only.
  jest.spyOn(Storage.prototype, "setItem").mockImplementation(() => {
    throw new DOMException("Full", "QuotaExceededError");
  });
  act(() => {
    setAsyncStorageItem("id", "b");
    setAsyncStorageItem("isGuest", false);
  });
  // A held false is a value too, and must not read as absent.
  expect(result.current).toEqual({ id: "b", isGuest: false });
  // The refused "b" only covers the older "a", which is still in the browser's storage.
  expect(JSON.stringify(localStorage)).toContain('"a"');

  // Has to remove both layers: if only the held "b" went, the written "a" would show again.
  act(clearAsyncStorage);
  expect(result.current).toEqual({});
  act(() => setAsyncStorageItem("id", "c"));
  jest.restoreAllMocks();
  // "c" was refused and held in memory. This write succeeds and must drop it, or reads would go on
  // giving "c".
  act(() => setAsyncStorageItem("id", "d"));
  expect(result.current).toEqual({ id: "d" });
  expect(JSON.stringify(localStorage)).toContain('"d"');
});

// The first text doesn't parse. The others are valid JSON but neither an object nor a list; null
// needs a check of its own, as its `typeof` is "object" too.
test.each(['{"cut', '"text"', "7", "null"])(
  "an entry that holds %s in place of its object is dropped",
  (broken) => {
    // Strings are stored without being encoded again, so each entry holds exactly the broken text.
    for (const key of Object.values(AsyncStorageKeys)) setAsyncStorageItem(key, broken);
    setConfigurationItem(ConfigurationStorageKeys.Appetize, '{"cut');

    const { result } = renderHook(() => ({
      searches: useRecentSearches(),
      languages: useSupportedLanguages()[0],
      cards: useCardsTurnedOffTimestamps(),
      preview: useAppetize()[0],
    }));

    expect(result.current).toMatchObject({
      searches: { recentSearches: [] },
      languages: [],
      cards: { cardsTurnedOffTimestamps: {} },
      preview: undefined,
    });
    // Changes must work on top of a broken entry as well: they start from an empty value and
    // replace it.
    act(() => result.current.searches.addRecentSearch("bolsa"));
    act(() => result.current.cards.updateCardTurnedOffTimestamp("1"));
    expect(result.current.searches.recentSearches).toEqual(["bolsa"]);
    expect(Object.keys(result.current.cards.cardsTurnedOffTimestamps)).toEqual(["1"]);
  },
);

type Searches = ReturnType<typeof useRecentSearches>;
/**
 * Fills the stored list, newest first: an eleventh term pushes out the "9" at its end.
 */
const ten = [..."0123456789"];

test.each<[string, string[], (searches: Searches) => void, string[]]>([
  ["a known term moves to the front", ["B", "A", "C"], (to) => to.addRecentSearch("A"), ["A", "B", "C"]],
  ["the eleventh drops the oldest", ten, (to) => to.addRecentSearch("new"), ["new", ...ten.slice(0, 9)]],
  ["case counts", ["a"], (to) => to.addRecentSearch("A"), ["A", "a"]],
  ["a removal takes one term", ["A", "B"], (to) => to.removeRecentSearch("A"), ["B"]],
  ["clearing leaves an empty list", ["A"], (to) => to.clearRecentSearches(), []],
  [
    "two changes in one event both count",
    [],
    (to) => {
      // Both calls use functions of the same render. The second has to find "A" in the store; from
      // the rendered list it would save ["B"] alone.
      to.addRecentSearch("A");
      to.addRecentSearch("B");
    },
    ["B", "A"],
  ],
])("recent searches: %s", (_, before, change, after) => {
  setAsyncStorageItem(AsyncStorageKeys.recentSearches, before);
  const { result } = renderHook(useRecentSearches);

  act(() => change(result.current));

  expect(getAsyncStorageItem(AsyncStorageKeys.recentSearches)).toBe(JSON.stringify(after));
  // The store holds the whole list, while the hook shows five terms at most.
  expect(result.current.recentSearches).toEqual(after.slice(0, 5));
});
