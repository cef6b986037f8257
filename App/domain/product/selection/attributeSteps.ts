import type { Product, VariationAttribute } from "../Product";

type Attribute = Pick<VariationAttribute, "id" | "type">;

/** Ids carry the product's own, which changes with each choice: then the type tells which attribute it is. */
function positionOf(attributes: VariationAttribute[], attribute?: Attribute) {
  if (!attribute) return -1;
  const position = attributes.findIndex(({ id }) => id === attribute.id);
  return position >= 0 ? position : attributes.findIndex(({ type }) => type === attribute.type);
}

const attributesOf = (product?: Product) => product?.variationAttributes ?? [];

/** The attribute as the product has it now. */
export const currentAttribute = (product?: Product, attribute?: Attribute) =>
  attributesOf(product)[positionOf(attributesOf(product), attribute)];

export function nextAttribute(product?: Product, attribute?: Attribute) {
  const attributes = attributesOf(product);
  const position = positionOf(attributes, attribute);
  return position < 0 ? undefined : attributes[position + 1];
}

/** Colours are chosen on the page: the first attribute after them offers no way back. */
export function previousAttribute(product?: Product, attribute?: Attribute) {
  const attributes = attributesOf(product);
  const position = positionOf(attributes, attribute);
  const first = attributes.some(({ isSwatchable }) => isSwatchable) ? 1 : 0;
  return position > first ? attributes[position - 1] : undefined;
}
