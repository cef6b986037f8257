/*
 * Lays the storefront's answer over a product and returns a new one, leaving the given product
 * untouched. The shapes at the top say which fields an answer must have and which it may lack, and
 * the types taken from them guide the mapping. Identity comes from the answer, while names, size
 * guides and lists of variants that it doesn't tell come from the attributes the product had
 * before.
 */
import type { AllProductFieldsFragment } from "@domain/graphql/operations.generated";
import { flag, listOf, number, record, type Shape, type Shaped, text, words } from "@lib/pure/shapes";
import type { Product, VariationAttribute, VariationValue } from "../Product";
import { kindOf } from "./kindOf";

const pictures = listOf(record({ url: text }, { alt: text, title: text }));
type Picture = Shaped<typeof pictures>[number];

/**
 * Only the value itself has to be there; the mapping below has a fallback for each of the other
 * fields.
 */
const attributeValue = record(
  { value: text },
  {
    displayValue: words,
    selectable: flag,
    selected: flag,
    isLowStock: flag,
    images: record({}, { pdpswatch: record({}, { large: pictures }) }),
  },
);
type AnswerValue = Shaped<typeof attributeValue>;

const attribute = record(
  { id: text },
  { displayName: words, swatchable: flag, values: listOf(attributeValue) },
);
type AnswerAttribute = Shaped<typeof attribute>;

const price = record({}, { value: number, currency: text, formatted: text, decimalPrice: text });
const prices = record(
  {},
  { sales: price, salesMax: price, list: price, listMax: price, productPriceDiscount: number },
);
const availability = record(
  {},
  { type: text, ats: number, isVSE: flag, messages: listOf(record({}, { status: text, message: text })) },
);

/** The product as the storefront tells it for the chosen values. */
const variation = record(
  { id: text },
  {
    productType: text,
    price: prices as Shape<AllProductFieldsFragment["prices"]>,
    availability: availability as Shape<AllProductFieldsFragment["availability"]>,
    images: record({ productmain: record({ large: pictures }) }),
    variationAttributes: listOf(record({}, { allAttributes: listOf(attribute) })),
  },
);
/**
 * The answer holds the product one level down: `askVariation` checks the whole and passes on only
 * the inner part.
 */
export const variationAnswer = record({ product: variation });
export type VariationAnswer = Shaped<typeof variation>;

/** `product` is as its own list of variants tells it. What the storefront doesn't tell stays as it was. */
export function applyVariation(product: Product, answer: VariationAnswer): Product {
  const attributes = answer.variationAttributes?.[0]?.allAttributes ?? [];
  // Still has the id, prices and stock of the given product, so it can be returned as it is when
  // the answer's own must not be used.
  const seen = {
    ...product,
    images: answer.images ? answer.images.productmain.large.map(toImage) : product.images,
    variationAttributes: attributes.map((attribute) => toAttribute(attribute, answer.id, product)),
  };
  // Without a product type the id decides: the master's own id means the master, any other a
  // variant.
  const kind = answer.productType ?? (answer.id === product.master?.masterId ? "master" : "variant");
  // Asked for a combination that isn't made, it tells of the whole product, which is in stock.
  if (kind === "master" && product.variants?.length && !product.productType?.master) return seen;
  // Old prices and stock may fill a gap only for the same product. If 1001 is given and the answer
  // is for 1002 without a price, the price becomes null instead of that of 1001.
  const same = answer.id === product.id ? product : undefined;
  return {
    ...seen,
    id: answer.id,
    prices: answer.price ?? same?.prices ?? null,
    availability: answer.availability ?? same?.availability ?? null,
    productType: kindOf(product, kind),
  };
}

const toImage = ({ url, alt = "", title = "", ...rest }: Picture) => ({
  __typename: "Image" as const,
  ...rest,
  alt,
  title,
  link: url,
  imageType: "main" as const,
  imageSize: "large" as const,
});

function toAttribute(attribute: AnswerAttribute, productId: string, product: Product): VariationAttribute {
  const type = attribute.id as VariationAttribute["type"];
  // For product 1001 the colour gets the id "1001-color" and its value Rojo "1001-color-Rojo".
  // Another variant changes both, so the former attribute is looked up by type.
  const id = `${productId}-${type}`;
  const former = product.variationAttributes?.find((candidate) => candidate.type === type);
  const isSwatchable = attribute.swatchable ?? false;

  const toValue = (answer: AnswerValue): VariationValue => {
    // The answer has no list of variants for a value, so it is carried over from here. `isMadeIn`
    // needs it for attributes that the variants don't name themselves; without it no variant would
    // match.
    const formerValue = former?.values?.find(({ value }) => value === answer.value);
    // An untold `selectable` becomes null and not false, because `canBeChosen` holds a value back
    // only when `orderable` is exactly false.
    return {
      __typename: "VariationAttributeValue",
      id: `${id}-${answer.value}`,
      type,
      name: answer.displayValue ?? formerValue?.name ?? null,
      description: null,
      value: answer.value,
      orderable: answer.selectable ?? null,
      isSelected: answer.selected ?? false,
      isLowStock: answer.isLowStock ?? null,
      image: null,
      imageSwatch: (isSwatchable && answer.images?.pdpswatch?.large?.[0]?.url) || null,
      variants: formerValue?.variants ?? null,
    };
  };

  // The size guide has no place in the answer's shape, so it can only come from the former
  // attribute.
  return {
    __typename: "VariationAttribute",
    id,
    type,
    name: attribute.displayName ?? former?.name ?? null,
    isSwatchable,
    values: attribute.values?.map(toValue) ?? [],
    sizeGuide: former?.sizeGuide ?? null,
  };
}
