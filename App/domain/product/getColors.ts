import type { ShopProduct } from "@domain/clients/ocapi.types";
import { choicesOf, largePictures, swatchesOf } from "./pictures";

/** The products as they came, with their colours, pictures and sizes read out. */
export const getColors = (result?: { data?: ShopProduct[] } | null) => ({
  data: (result?.data ?? []).map((product) => {
    const groups = product.image_groups ?? [];
    const sizes = choicesOf(product.variation_attributes, "size");
    return {
      ...product,
      ...largePictures(groups),
      swatches: swatchesOf(groups),
      ...(sizes && { sizes }),
    };
  }),
});
