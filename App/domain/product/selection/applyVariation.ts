import type { AllProductFieldsFragment } from "@domain/graphql/operations.generated";
import { kindOf } from "./kindOf";
import type { Product, VariationAttribute, VariationValue } from "./types";

type Picture = { url: string; alt?: string; title?: string };

type AnswerValue = {
  value: string;
  displayValue: string;
  selectable: boolean;
  selected?: boolean;
  isLowStock?: boolean;
  images?: { pdpswatch?: { large?: Picture[] } };
};

type AnswerAttribute = { id: string; displayName: string; swatchable?: boolean; values?: AnswerValue[] };

/** The product as the storefront tells it for the chosen values. */
export type VariationAnswer = {
  id: string;
  productType: string;
  price: AllProductFieldsFragment["prices"];
  availability: AllProductFieldsFragment["availability"];
  images?: { productmain: { large: Picture[] } };
  variationAttributes?: { allAttributes?: AnswerAttribute[] }[];
};

/** What the storefront doesn't tell stays as it was. */
export function applyVariation(product: Product, answer: VariationAnswer): Product {
  const attributes = answer.variationAttributes?.[0]?.allAttributes ?? [];
  return {
    ...product,
    id: answer.id,
    prices: answer.price,
    availability: answer.availability,
    productType: kindOf(product, answer.productType),
    images: answer.images ? answer.images.productmain.large.map(toImage) : product.images,
    variationAttributes: attributes.map((attribute) => toAttribute(attribute, answer.id, product)),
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
  const id = `${productId}-${type}`;
  const former = product.variationAttributes?.find((candidate) => candidate.type === type);
  const isSwatchable = attribute.swatchable ?? false;

  const toValue = (answer: AnswerValue): VariationValue => ({
    __typename: "VariationAttributeValue",
    id: `${id}-${answer.value}`,
    type,
    name: answer.displayValue,
    description: null,
    value: answer.value,
    orderable: answer.selectable,
    isSelected: answer.selected ?? false,
    isLowStock: answer.isLowStock ?? null,
    image: null,
    imageSwatch: (isSwatchable && answer.images?.pdpswatch?.large?.[0]?.url) || null,
    variants: former?.values?.find(({ value }) => value === answer.value)?.variants ?? null,
  });

  return {
    __typename: "VariationAttribute",
    id,
    type,
    name: attribute.displayName,
    isSwatchable,
    values: attribute.values?.map(toValue) ?? [],
    sizeGuide: former?.sizeGuide ?? null,
  };
}
