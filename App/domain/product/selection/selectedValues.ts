import { VariationAttributeType } from "@domain/graphql/operations.generated";
import type { Product, SelectedValues, VariationAttribute, VariationValue } from "../Product";

const attributeTypes = Object.values(VariationAttributeType);

/** What is chosen before the shopper has chosen anything: one of the variants, or what can't be otherwise. */
export function initialValues(product: Product, chosen: SelectedValues, variantId?: string): SelectedValues {
  const variant = product.variants?.find(({ productId }) => productId === variantId);
  if (variantId && variant?.values) return valuesOfVariant(product, variant.values);

  const selected = { ...chosen };
  for (const { values } of product.variationAttributes ?? []) {
    const only = values?.length === 1 ? values[0] : undefined;
    const value = values?.find(({ isSelected }) => isSelected) ?? only;
    if (value?.type) selected[value.type] = value;
  }
  return selected;
}

type Codes = { [Type in VariationAttributeType]?: string | null };

function valuesOfVariant({ variationAttributes }: Product, codes: Codes) {
  const selected: SelectedValues = {};
  for (const type of attributeTypes) {
    const value = codes[type] && findValue(variationAttributes ?? [], type, codes[type]);
    if (value) selected[type] = value;
  }
  return selected;
}

/** Colour "26" and size "26" are different things: other attributes count only when the right one lacks the code. */
function findValue(attributes: VariationAttribute[], type: string, code: string) {
  const within = (candidates: VariationAttribute[]): VariationValue | undefined =>
    candidates.flatMap(({ values }) => values ?? []).findLast(({ value }) => value === code);
  return within(attributes.filter((attribute) => attribute.type === type)) ?? within(attributes);
}
