import type { OcapiProductDetails } from "@domain/product/mapOcapiProduct";

/** The picture of an ordered product: a variant shows its chosen colour. */
export function pictureOf(product: Partial<OcapiProductDetails> | undefined) {
  if (!product?.type?.variant) return product?.allImages?.[0];
  return chosenColorOf(product)?.images[0];
}

export const chosenColorOf = (product: Partial<OcapiProductDetails> | undefined) =>
  product?.colors?.find(({ color }) => color && color === product.variationValues?.color);
