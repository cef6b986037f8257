/*
 * Tests the hook against the real store: when the opening filters arrive, when they are set again,
 * and in which order scrolling and changing happen. Both locations are reset before each test,
 * because the store outlives a drawn hook.
 */
import { act, renderHook } from "@testing-library/react";
import { FiltersLocations, filtersState, resetFilters } from "./filtersState";
import { useFilterSort } from "./useFilterSort";

const red = { attributeId: "color", value: "Rojo" };
const blue = { attributeId: "color", value: "Azul" };

beforeEach(() => Object.values(FiltersLocations).forEach(resetFilters));

test("a list opened with filters has them when it is first drawn, and again only with others", async () => {
  const drawn: string[][] = [];
  const { result, rerender } = renderHook(
    ({ initialRefinements }) => {
      const filters = useFilterSort({ initialRefinements });
      // Notes what every draw saw, so that an early one without filters can't go unnoticed.
      drawn.push(filters.appliedFilters.flatMap(({ values }) => values.map(({ value }) => value)));
      return filters;
    },
    { initialProps: { initialRefinements: [red, blue] } },
  );
  expect(new Set(drawn.map(String))).toEqual(new Set(["Rojo,Azul"]));

  await act(async () =>
    result.current.handleRemoveFilterItem({ id: "Rojo", label: "Rojo", value: "Rojo" }, "color"),
  );
  // New objects with the same content: Rojo, removed above, must not come back.
  rerender({ initialRefinements: [{ ...red }, { ...blue }] });
  expect(drawn.at(-1)).toEqual(["Azul"]);
  rerender({ initialRefinements: [red] });
  expect(drawn.at(-1)).toEqual(["Rojo"]);
});

test("the list goes to its top before its products change", async () => {
  const scrolled: (string | undefined)[] = [];
  // Keeps the sort that is stored at the moment of scrolling, which tells whether the change came
  // before or after.
  const listRef = { current: { scrollToOffset: () => scrolled.push(filtersState.plp.sort) } };
  const { result } = renderHook(() => useFilterSort({ listRef, initialSortId: "Featured" }));
  const { onSetSortId, handleClearFilters } = result.current;
  expect(result.current.sortId).toBe("Featured");

  await act(async () => onSetSortId({ id: "newest" }));
  expect(result.current.sortId).toBe("newest");
  expect(result.current.onSetSortId).toBe(onSetSortId);
  await act(async () => handleClearFilters());
  expect(result.current.sortId).toBe("Featured");
  // The first scroll sees undefined, as "Featured" is a fallback that is never stored; the second
  // still sees "newest", which the reset then drops.
  expect(scrolled).toEqual([undefined, "newest"]);
});
