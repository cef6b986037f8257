/*
 * Tests the changes to draft and applied filters as a table, with both sides written as short
 * texts such as "size=M,L color=red". Each row starts from sizes M and L, chosen and applied, then
 * runs its own steps and compares both sides. Comparing the applied side as well shows that a
 * change to the draft doesn't leak into it. The store is shared by the whole module, so it is
 * reset before each test.
 */
import {
  addFilter,
  applyFilters,
  FiltersLocations,
  type FilterValue,
  filtersState,
  removeFilter,
  resetFilters,
  setFiltersSort,
  undoDraftFilterRefinement,
  undoDraftFilters,
} from "./filtersState";

const location = FiltersLocations.PLP;
const value = (text: string): FilterValue => ({ id: text, label: text, value: text });
/**
 * Without a text the value is undefined, which makes addFilter remove the refinement. Several
 * values are the default here.
 */
const choose = (refinementId: string, text?: string, multi = true) =>
  addFilter({ refinementId, name: refinementId, value: text ? value(text) : undefined, multi, location });
const remove = (refinementId: string, text?: string) =>
  removeFilter({ refinementId, value: text ? value(text) : undefined, location });
const apply = () => applyFilters(location);

/** "size=M,L color=" */
const written = (filters: typeof filtersState.plp.draftFilters) =>
  filters
    .map((entry) => `${entry.refinementId}=${entry.values.map(({ label }) => label).join(",")}`)
    .join(" ");

beforeEach(() => resetFilters(location));

// A row holds its name, its steps, the expected draft and the expected applied filters.
test.each<[string, () => void, string, string]>([
  [
    "a refinement keeps its values in the order of choice",
    () => choose("size", "S"),
    "size=M,L,S",
    "size=M,L",
  ],
  ["a value chosen again is taken back", () => choose("size", "M"), "size=L", "size=M,L"],
  [
    "without a last value the refinement stays, empty",
    () => {
      // Both were chosen in the setup, so choosing them again takes them back one by one and
      // leaves the entry with no values.
      choose("size", "M");
      choose("size", "L");
    },
    "size=",
    "size=M,L",
  ],
  ["a single choice takes the place of all", () => choose("size", "S", false), "size=S", "size=M,L"],
  [
    "a single choice can't be switched off",
    () => {
      choose("size", "S", false);
      // A single choice builds its entry anew instead of toggling, so the second call ends with S
      // as well.
      choose("size", "S", false);
    },
    "size=S",
    "size=M,L",
  ],
  ["no value removes the refinement", () => choose("size"), "", "size=M,L"],
  ["no value for an unknown refinement is nothing", () => choose("color"), "size=M,L", "size=M,L"],
  ["removing a value keeps the others", () => remove("size", "M"), "size=L", "size=L"],
  [
    "removing the only value removes the refinement",
    () => {
      remove("size", "M");
      // L is the only value left by now, so the whole entry goes, on both sides.
      remove("size", "L");
    },
    "",
    "",
  ],
  [
    "an applied value goes although the draft lost it",
    () => {
      choose("size", "M");
      choose("color", "red");
      // The draft has lost M already and is skipped; the applied side still has M,L and keeps L.
      // The color was never applied, so it shows in the draft alone.
      remove("size", "M");
    },
    "size=L color=red",
    "size=L",
  ],
  [
    "undoing one refinement leaves the others",
    () => {
      choose("size", "S");
      choose("color", "red");
      undoDraftFilterRefinement("size", location);
    },
    "size=M,L color=red",
    "size=M,L",
  ],
  [
    "undoing what isn't applied removes it",
    () => {
      choose("color", "red");
      undoDraftFilterRefinement("color", location);
    },
    "size=M,L",
    "size=M,L",
  ],
  [
    "undoing what only is applied changes nothing",
    () => {
      choose("size");
      // The draft has no entry to replace, so the undo returns early, although size is still
      // applied.
      undoDraftFilterRefinement("size", location);
    },
    "",
    "size=M,L",
  ],
  [
    "undoing all brings back what is applied, as a copy",
    () => {
      choose("size", "M");
      undoDraftFilters(location);
      // Chosen after the undo to prove the copy: with a shared array, S would show up in the
      // applied filters too.
      choose("size", "S");
    },
    "size=M,L,S",
    "size=M,L",
  ],
])("%s", (_, act, draft, applied) => {
  choose("size", "M");
  choose("size", "L");
  apply();
  act();
  expect([written(filtersState.plp.draftFilters), written(filtersState.plp.appliedFilters)]).toEqual([
    draft,
    applied,
  ]);
});

test("a reset forgets filters and sort, of its own lists only", () => {
  // Both locations get the sort, so that the one not reset can show that it keeps its own.
  for (const place of Object.values(FiltersLocations)) setFiltersSort("newest", place);
  choose("size", "M");
  apply();
  resetFilters(location);
  expect(filtersState.plp).toEqual({ draftFilters: [], appliedFilters: [], sort: undefined });
  expect(filtersState.imageSearchResults.sort).toBe("newest");
});
