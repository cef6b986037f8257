import { FiltersLocations, removeFilter } from "@domain/filters/filtersState";
import { getSelectedRefinement } from "@domain/filters/getSelectedRefinement";
import { useFilterSort } from "@domain/filters/useFilterSort";
import { AppConstants } from "@lib/AppConstants";
import { useIsFocused } from "@react-navigation/native";
import type { ScreenProps } from "@routes/routeParams";
import { useEffect, useState } from "react";

const { REFINEMENT_CATEGORY_ID } = AppConstants;

type ProductListRoute = Pick<ScreenProps<"PLP">, "navigation" | "route"> & {
  listRef: NonNullable<Parameters<typeof useFilterSort>[0]>["listRef"];
};

/** What the list asks for: what its route says, narrowed by the filters that all product lists share. */
export function useProductListFilters({ navigation, route, listRef }: ProductListRoute) {
  const { categoryId, query, sortIdParams, refinements } = route.params ?? {};
  useOwnCategory(categoryId);
  const filters = useFilterSort({ listRef, initialSortId: sortIdParams, initialRefinements: refinements });
  const { handleClearFilters, onSetSortId } = filters;
  const appliedFilters = useWhileInFront(filters.appliedFilters);
  const sort = useWhileInFront(filters.sortId);

  useEffect(
    () => navigation.addListener("beforeRemove", handleClearFilters),
    [navigation, handleClearFilters],
  );

  const isCategory = ({ refinementId }: { refinementId: string }) => refinementId === REFINEMENT_CATEGORY_ID;
  const chosenCategory = appliedFilters.find(isCategory)?.values[0]?.value;
  return {
    request: {
      query,
      categoryId: chosenCategory || categoryId,
      refinements: getSelectedRefinement(appliedFilters.filter((filter) => !isCategory(filter))),
      sort,
    },
    onSetSortId,
  };
}

/** A list that is opened with a category shows it, whatever category was chosen in the list below. */
function useOwnCategory(categoryId?: string) {
  const [opened, setOpened] = useState<string>();
  if (!categoryId || categoryId === opened) return;
  setOpened(categoryId);
  removeFilter({ refinementId: REFINEMENT_CATEGORY_ID, location: FiltersLocations.PLP });
}

/** A list that is covered by another, or on its way out, doesn't follow what is chosen there. */
function useWhileInFront<Value>(value: Value) {
  const isFocused = useIsFocused();
  const [held, setHeld] = useState(value);
  if (isFocused && value !== held) setHeld(value);
  return isFocused ? value : held;
}
