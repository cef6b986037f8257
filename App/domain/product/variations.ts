/*
 * Finds the variant that fits the shopper's choices and tells its availability.
 * getVariationAvailability passes the choices to getVariantFromValues, which flattens them to
 * plain values and compares them through isPartialObjectExist. A choice with no variant behind it
 * still gets a full availability record, so callers needn't handle a missing one.
 */
import type { EssentialProductFieldsFragment } from "@domain/graphql/operations.generated";
import { VariationAttributeType } from "@domain/graphql/operations.generated";
import type { VariationAttribute } from "./Product";
import { ProductAvailabilityEnum } from "./ProductAvailabilityEnum";

type GraphQLVariant = NonNullable<EssentialProductFieldsFragment["variants"]>[number];
type GraphQLAvailability = NonNullable<GraphQLVariant["availability"]>;

/** The products of a set come without `isVSE`. */
export type VariantAvailability = Omit<GraphQLAvailability, "__typename" | "isVSE"> &
  Partial<Pick<GraphQLAvailability, "__typename" | "isVSE">>;

type Variant = Pick<GraphQLVariant, "values" | "price"> & { availability: VariantAvailability | null };

/** What the shopper has chosen, by attribute: `{ color: { value: "red" } }`. */
export type SelectedVariationAttributes = Partial<Record<string, { value?: string | null } | null>>;

/** Colours show as they look. Without a picture of each they show by name, as sizes do. */
export const hasSwatches = ({ isSwatchable, values }: VariationAttribute) =>
  Boolean(isSwatchable && values?.every(({ imageSwatch }) => imageSwatch));

const outOfStock: VariantAvailability = {
  type: ProductAvailabilityEnum.OUT_OF_STOCK,
  productPrice: 0,
  productSales: 0,
  productDiscount: 0,
  ats: 0,
  inStockDate: "",
  isPerpetual: false,
  messages: [],
};

/**
 * Values are compared with ===, and an empty partial fits anything, even a missing full.
 */
export const isPartialObjectExist = (partial: object, full?: object | null) =>
  Object.entries(partial).every(
    ([key, value]) => !!full && Object.hasOwn(full, key) && full[key as keyof typeof full] === value,
  );

export function getVariantFromValues<V extends Pick<Variant, "values">>(
  variants: readonly V[],
  selected: SelectedVariationAttributes,
) {
  // { color: { value: "red" } } becomes { color: "red" }. An attribute whose key is present
  // without a value still has to match; leave the key out to keep it open.
  const wanted = Object.fromEntries(
    Object.entries(selected).map(([attribute, chosen]) => [attribute, chosen?.value]),
  );
  return variants.find(({ values }) => isPartialObjectExist(wanted, values));
}

export function getVariationAvailability(
  variants: readonly Variant[],
  selected: SelectedVariationAttributes,
): VariantAvailability {
  const variant = getVariantFromValues(variants, selected);
  // A copy, so that a caller who sets a field doesn't change the shared constant.
  if (!variant?.availability) return { ...outOfStock };
  const { availability, price } = variant;
  // A productPrice of 0 gives way to the variant's price: with a price of 899 the result is 899,
  // with null it is 0.
  return {
    ...availability,
    productPrice: availability.productPrice === 0 ? (price ?? 0) : availability.productPrice,
  };
}

const attributeTypes = Object.entries(VariationAttributeType) as [
  keyof typeof VariationAttributeType,
  string,
][];

export const getVariationAttributeTypeKeyByValue = (value: string) =>
  attributeTypes.find(([, type]) => type === value)?.[0];
