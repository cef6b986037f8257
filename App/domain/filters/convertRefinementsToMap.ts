import type { RefinementValueFieldsFragment } from "../graphql/operations.generated";

/** Category trees nest up to four levels. Those of a visual search are counted on the device and tell less. */
export type RefinementValue = Partial<RefinementValueFieldsFragment> &
  Pick<RefinementValueFieldsFragment, "value" | "label" | "hitCount"> & { values?: RefinementValue[] | null };
export type Refinement = { attributeId: string; label: string | null; values: RefinementValue[] | null };

/** Every value of the tree by its id, parents before their children. */
export function convertRefinementsToMap(refinement?: Pick<Refinement, "values"> | null) {
  const byId = new Map<string | null, RefinementValue>();
  const visit = (values?: RefinementValue[] | null) => {
    for (const value of values ?? []) {
      byId.set(value.value, value);
      visit(value.values);
    }
  };
  visit(refinement?.values);
  return byId;
}
