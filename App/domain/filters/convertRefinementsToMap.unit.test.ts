/*
 * Checks that a category tree is flattened depth first: vestidos is followed by its child noche
 * before its sibling bolsas has its turn. A refinement that is missing gives an empty map.
 */
import { convertRefinementsToMap, type RefinementValue } from "./convertRefinementsToMap";

const category = (value: string, values?: RefinementValue[]): RefinementValue => ({
  __typename: "RefinementValue",
  value,
  label: value,
  description: null,
  hitCount: 1,
  presentationId: null,
  values,
});

test("finds every category of the tree, parents first", () => {
  const tree = {
    values: [category("mujer", [category("vestidos", [category("noche")]), category("bolsas")])],
  };
  const byId = convertRefinementsToMap(tree);
  expect([...byId.keys()]).toEqual(["mujer", "vestidos", "noche", "bolsas"]);
  expect(byId.get("noche")?.label).toBe("noche");
  expect(convertRefinementsToMap(undefined).size).toBe(0);
});
