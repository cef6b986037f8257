import type { Product, ProductVariant, SelectedValues, VariationValue } from "../Product";
import { isSoldOut } from "../stock";
import { getVariationAvailability } from "../variations";

type Variants = readonly ProductVariant[] | null | undefined;

/** The first attribute that lacks a value. */
export const attributeToChoose = (product: Product | undefined, chosen: SelectedValues) =>
  product?.variationAttributes?.find(({ type, values }) => values?.length && !chosen[type ?? ""]);

export const isInStock = ({ availability }: ProductVariant) => !isSoldOut(availability);

/** Variants name their colour and two sizes; the values of any other attribute name their variants. */
function isMadeIn({ productId, values }: ProductVariant, type: string, value: VariationValue) {
  const code = values?.[type as "color"];
  return code ? code === value.value : Boolean(value.variants?.includes(productId));
}

/** All that have these values. */
export const variantsWith = (variants: Variants, chosen: SelectedValues) =>
  (variants ?? []).filter((variant) =>
    Object.entries(chosen).every(([type, value]) => isMadeIn(variant, type, value)),
  );

/** The variant that these values mean; with something left to choose, one that can still be had. */
export function variantWith(variants: Variants, chosen: SelectedValues) {
  const made = variantsWith(variants, chosen);
  return made.find(isInStock) ?? made[0];
}

/** The stock and price that a value leads to. */
export function availabilityWith(variants: Variants, chosen: SelectedValues) {
  const variant = variantWith(variants, chosen);
  return getVariationAvailability(variant ? [variant] : [], {});
}

/**
 * What is chosen once a value is. Other sizes give way to one that can be had only without them. A colour takes nothing
 * away: who looks through the colours keeps their size.
 */
export function choiceWith(variants: Variants, chosen: SelectedValues, type: string, value: VariationValue) {
  const next = { ...chosen, [type]: value };
  if (type === "color") return next;
  const kept: SelectedValues = { ...(chosen.color && { color: chosen.color }), [type]: value };
  const isHad = (values: SelectedValues) => variantsWith(variants, values).some(isInStock);
  if (isHad(next) || !isHad(kept)) return next;
  for (const [other, one] of Object.entries(chosen)) {
    if (!(other in kept) && isHad({ ...kept, [other]: one })) kept[other] = one;
  }
  return kept;
}

/** Sold out as the rest is chosen, a size may still be had in another length. Any colour can be looked at. */
export function canBeChosen(variants: Variants, chosen: SelectedValues, type: string, value: VariationValue) {
  if (type === "color") return true;
  const isKept = (other: string) => other in choiceWith(variants, chosen, type, value);
  return value.orderable !== false || !Object.keys(chosen).every(isKept);
}
