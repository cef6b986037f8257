import type { AllProductFieldsFragment } from "@domain/graphql/operations.generated";
import type { VariantAvailability } from "./variations";

type WholeProduct = AllProductFieldsFragment;
type SetMember = NonNullable<WholeProduct["setProducts"]>[number];

export type ProductVariant = Omit<NonNullable<SetMember["variants"]>[number], "availability"> & {
  availability: VariantAvailability | null;
};

/** A product of its own, or as a member of a set: those come with fewer fields. */
export type Product = Omit<SetMember, "availability" | "variants"> & {
  availability: VariantAvailability | null;
  variants: ProductVariant[] | null;
} & Partial<Omit<WholeProduct, keyof SetMember>>;

/** What there is to choose: colour, size. */
export type VariationAttribute = NonNullable<Product["variationAttributes"]>[number];
export type VariationValue = NonNullable<VariationAttribute["values"]>[number];
export type SizeGuideEntry = NonNullable<VariationAttribute["sizeGuide"]>[number];

/** What the shopper has chosen, by the attribute's type, in the order of choosing. */
export type SelectedValues = { [type: string]: VariationValue };
