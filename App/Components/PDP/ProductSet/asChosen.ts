import type { Product, SelectedValues } from "@domain/product/Product";
import { kindOf } from "@domain/product/selection/kindOf";
import { getVariantFromValues } from "@domain/product/variations";

/** The variant that a complete choice names, also while the shop hasn't confirmed it. */
export function asChosen(product: Product, selected: SelectedValues): Product {
  const isComplete = Object.keys(selected).length >= (product.variationAttributes?.length ?? 0);
  if (!product.productType?.master || !isComplete) return product;
  const variant = getVariantFromValues(product.variants ?? [], selected);
  return variant ? { ...product, id: variant.productId, productType: kindOf(product, "variant") } : product;
}
