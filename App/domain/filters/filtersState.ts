/*
 * Holds the filters and the sort of two kinds of product lists in one valtio proxy, and the
 * functions that change them in place. Choices go into the draft; applyFilters copies the draft
 * over what is applied, and the undo functions copy the other way. Removing a filter changes both
 * sides at once. A refinement has at most one entry in a list, found by its id, and the two sides
 * never share entries or value arrays.
 */
import { isEmptyObject } from "@lib/pure/isRecord";
import { proxy } from "valtio";

/** Every list of products of a kind shares its filters. */
export const FiltersLocations = { PLP: "plp", ImageSearchResults: "imageSearchResults" } as const;
export type FiltersLocation = (typeof FiltersLocations)[keyof typeof FiltersLocations];

export type FilterValue = { id: string; label: string; value: string };
export type FilterEntry = { name: string; refinementId: string; values: FilterValue[]; multiple?: boolean };
type Filters = { draftFilters: FilterEntry[]; appliedFilters: FilterEntry[]; sort?: string };

/**
 * Made anew for each use, so that no two locations share arrays. The sort is named although
 * undefined, because Object.assign in resetFilters would otherwise leave the old one standing.
 */
const untouched = (): Filters => ({ draftFilters: [], appliedFilters: [], sort: undefined });

/** What the shopper is choosing (draft) and what the lists show (applied). Forgotten with the process. */
export const filtersState: Record<FiltersLocation, Filters> = proxy({
  plp: untouched(),
  imageSearchResults: untouched(),
});

type AddFilter = {
  /** None removes the refinement. */
  value?: FilterValue | null;
  refinementId: string;
  name: string;
  /** Takes several values: choosing one again takes it back. */
  multi?: boolean;
  location: FiltersLocation;
};

export function addFilter({ value, refinementId, name, multi, location }: AddFilter) {
  const { draftFilters } = filtersState[location];
  const index = indexOf(draftFilters, refinementId);
  const entry = draftFilters[index];
  if (!value || isEmptyObject(value)) {
    // An unknown refinement has index -1, and splice(-1, 1) would remove the last entry, hence the
    // check.
    if (entry) draftFilters.splice(index, 1);
  } else if (entry && multi) {
    toggle(entry.values, value);
  } else {
    const chosen = { name, refinementId, values: [{ ...value }], multiple: multi };
    // Replaces the entry where it stands, or adds one at the end: with two entries, an unknown
    // refinement is spliced in at 2, where there is nothing to delete.
    draftFilters.splice(entry ? index : draftFilters.length, 1, chosen);
  }
}

export function setFiltersSort(sortId: string, location: FiltersLocation) {
  filtersState[location].sort = sortId;
}

export function applyFilters(location: FiltersLocation) {
  const filters = filtersState[location];
  // Copies down to the values, since toggle changes a draft's array in place and would otherwise
  // change what the lists show.
  filters.appliedFilters = filters.draftFilters.map(copy);
}

type RemoveFilter = { refinementId: string; value?: FilterValue | null; location: FiltersLocation };

/** Takes one value, or the whole refinement, out of the draft and out of what is applied. */
export function removeFilter({ refinementId, value, location }: RemoveFilter) {
  const { draftFilters, appliedFilters } = filtersState[location];
  for (const filters of [draftFilters, appliedFilters]) {
    const index = indexOf(filters, refinementId);
    const values = filters[index]?.values;
    if (!values) continue;
    const chosen = value ? values.findIndex(equalTo(value)) : -1;
    // A value that this side lacks leaves it alone, while the loop still goes on to the other
    // side.
    if (value && chosen < 0) continue;
    // The last value takes its refinement along, unlike in toggle, which leaves an entry without
    // values.
    if (value && values.length > 1) values.splice(chosen, 1);
    else filters.splice(index, 1);
  }
}

export function resetFilters(location: FiltersLocation) {
  Object.assign(filtersState[location], untouched());
}

export function undoDraftFilterRefinement(refinementId: string, location: FiltersLocation) {
  const { draftFilters, appliedFilters } = filtersState[location];
  const index = indexOf(draftFilters, refinementId);
  if (index < 0) return;
  // Empty when the refinement was never applied; the splice below then just removes it from the
  // draft.
  const applied = appliedFilters.filter((entry) => entry.refinementId === refinementId);
  draftFilters.splice(index, 1, ...applied.map(copy));
}

export function undoDraftFilters(location: FiltersLocation) {
  const filters = filtersState[location];
  filters.draftFilters = filters.appliedFilters.map(copy);
}

const indexOf = (filters: FilterEntry[], refinementId: string) =>
  filters.findIndex((entry) => entry.refinementId === refinementId);

/**
 * All three fields count: the same id under another label is a different value.
 */
const equalTo = (one: FilterValue) => (other: FilterValue) =>
  one.id === other.id && one.label === other.label && one.value === other.value;

const copy = (entry: FilterEntry): FilterEntry => ({
  ...entry,
  values: entry.values.map((value) => ({ ...value })),
});

function toggle(values: FilterValue[], value: FilterValue) {
  const index = values.findIndex(equalTo(value));
  if (index < 0) values.push({ ...value });
  else values.splice(index, 1);
}
