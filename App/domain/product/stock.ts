import type { Product, ProductVariant } from "./Product";
import { ProductAvailabilityEnum } from "./ProductAvailabilityEnum";

type Stock = { type?: string | null; ats?: number | null };

export const isSoldOut = (availability?: Stock | null) =>
  availability?.type === ProductAvailabilityEnum.OUT_OF_STOCK || availability?.ats === 0;

/** A master is sold out only when each of its variants is. */
export function isProductSoldOut(product?: Product) {
  if (product?.productType?.master && product.availability?.ats === 0) {
    return !product.variants?.some(({ availability }) => (availability?.ats ?? 0) > 0);
  }
  return isSoldOut(product?.availability);
}

/** Whether a price has to stand beside each value to choose. */
export const hasMultiplePrices = (variants?: readonly Pick<ProductVariant, "price">[] | null) =>
  new Set(variants?.map(({ price }) => price)).size > 1;
