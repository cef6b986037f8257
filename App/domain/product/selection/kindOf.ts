import type { Product } from "../Product";

const unknown = { bundle: null, option: null, set: null, variationGroup: null, item: null };

/** The product's type flags, as a master or as one of its variants. */
export const kindOf = (product: Product, kind?: string | null): Product["productType"] => ({
  __typename: "ProductType",
  ...unknown,
  ...product.productType,
  master: kind === "master",
  variant: kind === "variant",
});
