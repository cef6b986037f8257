/*
 * Checks that a refinement without values is left out and that several values are joined, M and L
 * to "M|L".
 */
import { getSelectedRefinement } from "./getSelectedRefinement";

test("the search is asked for the refinements that have values, each with all of them", () => {
  const size = { refinementId: "size", values: [{ value: "M" }, { value: "L" }] };
  const emptied = { refinementId: "color", values: [] };
  expect(getSelectedRefinement([emptied, size])).toEqual([{ attributeId: "size", value: "M|L" }]);
});
