import type { ShopProduct } from "@domain/clients/ocapi.types";
import { renameFields } from "@lib/pure/renameFields";
import { choicesOf, type ImageGroup, largePictures, swatchesOf } from "./pictures";
import { shopFields } from "./shopFields";

const fields = {
  c_brand: "brand",
  ...shopFields,
  variationValues: "variation_values",
  type: "type",
} as const;

/** The app's record of a product of the commerce shop API. */
export function mapOcapiProduct(product: ShopProduct) {
  const sizes = choicesOf(product.variation_attributes, "size");
  const variationColors = choicesOf(product.variation_attributes, "color");
  return {
    ...renameFields(product, fields),
    ...picturesOf(product.image_groups ?? []),
    ...(sizes && { sizes }),
    ...(variationColors && { variationColors }),
  };
}

export type OcapiProductDetails = ReturnType<typeof mapOcapiProduct>;

function picturesOf(groups: ImageGroup[]) {
  const pictures = largePictures(groups);
  const swatches = swatchesOf(groups);
  // A swatch belongs to the colour at its own position, and only under the same name.
  for (const [index, color] of pictures.colors?.entries() ?? []) {
    const swatch = swatches[index];
    if (swatch?.swatch && swatch.name === color.name) color.swatch = swatch.swatch;
  }
  return pictures;
}
