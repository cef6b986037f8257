export type AppliedRefinement = { refinementId: string; values: { value: string }[] };

/** Applied filters as the product search takes them: `size` with `M|L`. */
export const getSelectedRefinement = (refinements: AppliedRefinement[]) =>
  refinements.map(({ refinementId, values }) => ({
    attributeId: refinementId,
    value: values.map(({ value }) => value).join("|"),
  }));
