import type { ShopProduct } from "@domain/clients/ocapi.types";
import { mapFields } from "@lib/mapFields";

type ImageGroup = NonNullable<ShopProduct["image_groups"]>[number];

export type ProductColor = { images: string[]; name?: string; color?: string; swatch?: string };

const fields = {
  c_brand: "brand",
  id: "id",
  name: "name",
  longDescription: "long_description",
  shortDescription: "short_description",
  inventory: "inventory",
  master: "master",
  price: "price",
  quantityStep: "step_quantity",
  quantityMinOrder: "min_order_quantity",
  promotions: "product_promotions",
  variants: "variants",
  variationValues: "variation_values",
  type: "type",
} as const;

/** The app's record of a product of the commerce shop API. */
export function mapOcapiProduct(product: ShopProduct) {
  return {
    ...mapFields(product, fields),
    ...picturesOf(product.image_groups ?? []),
    ...choicesOf(product.variation_attributes ?? []),
  };
}

export type OcapiProductDetails = ReturnType<typeof mapOcapiProduct>;

function picturesOf(groups: ImageGroup[]): { colors?: ProductColor[]; allImages?: string[] } {
  if (groups.length === 0) return {};
  const large = groups.filter((group) => group.view_type === "large");
  const swatches = groups.filter((group) => group.view_type === "swatch" && group.variation_attributes?.[0]);

  const colors = large.flatMap((group): ProductColor[] => {
    const attribute = group.variation_attributes?.[0];
    if (!attribute) return [];
    return [{ images: linksOf(group), name: group.images?.[0]?.title, color: attribute.values?.[0]?.value }];
  });
  // A swatch belongs to the colour at its own position, and only under the same name.
  for (const [index, color] of colors.entries()) {
    const swatch = swatches[index]?.images?.[0];
    if (swatch && swatch.title === color.name) color.swatch = swatch.link;
  }
  return { colors, allImages: large.flatMap(linksOf) };
}

const linksOf = (group: ImageGroup) => (group.images ?? []).flatMap(({ link }) => link ?? []);

function choicesOf(attributes: NonNullable<ShopProduct["variation_attributes"]>) {
  const valuesOf = (id: string) => attributes.findLast((attribute) => attribute.id === id)?.values;
  const [sizes, variationColors] = [valuesOf("size"), valuesOf("color")];
  return { ...(sizes && { sizes }), ...(variationColors && { variationColors }) };
}
