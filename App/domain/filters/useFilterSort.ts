/*
 * Gives a screen the filters and sort of one location in the shared store, with the handlers that
 * change them. Filters that a list is opened with are put into the store during the draw, before
 * the snapshot is read, so the first result already contains them. Later changes go through the
 * handlers to the store, and the snapshot draws the screen again. Handlers that change what the
 * lists show at once scroll to the top first; those that touch only the draft don't scroll.
 */
import type { RefinementInput } from "@domain/graphql/operations.generated";
import { type RefObject, useEffect, useMemo, useState } from "react";
import { useSnapshot } from "valtio";
import {
  addFilter,
  applyFilters,
  type FilterEntry,
  type FiltersLocation,
  FiltersLocations,
  type FilterValue,
  filtersState,
  removeFilter,
  resetFilters,
  setFiltersSort,
  undoDraftFilterRefinement,
  undoDraftFilters,
} from "./filtersState";

type ListRef = RefObject<{ scrollToOffset(to: { offset: number; animated?: boolean }): void } | null>;

type Options = {
  isImageSearchResults?: boolean;
  /** Goes to its top when other products are about to come. */
  listRef?: ListRef;
  initialSortId?: string;
  /** The filters a list is opened with. */
  initialRefinements?: RefinementInput[];
};

type SelectFilter = {
  refinementId: string;
  filterValue?: FilterValue | null;
  name: string;
  multi?: boolean;
};

/** The filters and the sort of the product lists, or of the visual search's results. */
export function useFilterSort(options: Options = {}) {
  const { isImageSearchResults = false, listRef, initialSortId, initialRefinements } = options;
  const location = isImageSearchResults ? FiltersLocations.ImageSearchResults : FiltersLocations.PLP;

  const seeds = useSeeds(location, initialRefinements);
  // Runs after the draw, when the list's ref can be set. Without seeds there is nothing to scroll
  // for.
  useEffect(() => {
    if (seeds) scrollToTop(listRef);
  }, [seeds, listRef]);

  // Handlers keep their identity between draws as long as the location and the ref object stay the
  // same.
  const actions = useMemo(() => actionsFor(location, listRef), [location, listRef]);
  const { draftFilters, appliedFilters, sort } = useSnapshot(filtersState)[location];
  return {
    ...actions,
    sortId: isImageSearchResults ? sort : (sort ?? initialSortId),
    allFilters: draftFilters as FilterEntry[],
    appliedFilters: appliedFilters as FilterEntry[],
  };
}

const actionsFor = (location: FiltersLocation, listRef?: ListRef) => ({
  handleSelectFilter: ({ filterValue, ...filter }: SelectFilter) =>
    addFilter({ ...filter, value: filterValue, location }),
  handleRemoveFilterItem: (value: FilterValue, refinementId: string) =>
    removeFilter({ refinementId, value, location }),
  // Without a value the whole refinement goes.
  handleRemoveFilter: (refinementId: string) => removeFilter({ refinementId, location }),
  handleUndoDraftFilterRefinement: (refinementId: string) =>
    undoDraftFilterRefinement(refinementId, location),
  handleSetFilters() {
    scrollToTop(listRef);
    applyFilters(location);
  },
  handleClearFilters() {
    scrollToTop(listRef);
    resetFilters(location);
  },
  handleCancel: () => undoDraftFilters(location),
  onSetSortId({ id }: { id: string }) {
    scrollToTop(listRef);
    setFiltersSort(id, location);
  },
});

const scrollToTop = (listRef?: ListRef) => listRef?.current?.scrollToOffset({ offset: 0, animated: true });

/** Fills the store while the list is drawn, not after: so its first search already has the filters. */
function useSeeds(location: FiltersLocation, refinements: RefinementInput[] = []) {
  const [seeded, setSeeded] = useState("");
  // Compared as text, so a new array with the same content doesn't fill the store again and undo
  // the shopper's changes. With no refinements the earlier text stands, and the store is left as
  // it is.
  const seeds = refinements.length > 0 ? JSON.stringify(refinements) : seeded;
  if (seeds !== seeded) {
    // Setting state while drawing makes React draw this component again at once; the texts are
    // equal then, which ends the loop.
    setSeeded(seeds);
    seed(location, refinements);
  }
  return seeds;
}

function seed(location: FiltersLocation, refinements: RefinementInput[]) {
  // Filters of the list opened before would otherwise mix with these; its sort goes too.
  resetFilters(location);
  for (const { attributeId: refinementId, value } of refinements) {
    const filterValue = { id: value, label: value, value };
    // Taking several values lets entries with the same attribute gather: color Rojo and color Azul
    // become one refinement with both.
    addFilter({ value: filterValue, refinementId, name: "", multi: true, location });
  }
  applyFilters(location);
}
