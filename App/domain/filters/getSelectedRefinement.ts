export type AppliedRefinement = { refinementId: string; values: { value: string }[] };

/** Applied filters as the product search takes them: `size` with `M|L`. One without values filters nothing. */
export const getSelectedRefinement = (refinements: AppliedRefinement[]) =>
  refinements
    .filter(({ values }) => values.length > 0)
    .map(({ refinementId, values }) => ({
      attributeId: refinementId,
      value: values.map(({ value }) => value).join("|"),
    }));
