/*
 * Maps the products of an answer to short records for lists: renamed fields, a default image and
 * the colours, all pictures coming from the large image groups.
 */
import type { ShopProduct } from "@domain/clients/ocapi.types";
import { renameFields } from "@lib/pure/renameFields";
import { linksOf } from "./pictures";
import { shopFields } from "./shopFields";

const fields = {
  brand: "brand",
  ...shopFields,
} as const;

/** The shop API's answer about several products. */
export const mapOcapiProductList = ({ data = [] }: { data?: ShopProduct[] }) => ({
  products: data.map(listedProduct),
});

export type OcapiProductList = ReturnType<typeof mapOcapiProductList>;

function listedProduct(product: ShopProduct) {
  const large = (product.image_groups ?? []).filter((group) => group.view_type === "large");
  // Groups without a first image are dropped, so each colour has one to take its name and type
  // from.
  const pictured = large.filter((group) => group.images?.[0]);
  // The last such group gives the default image: of three, the first picture of the third.
  const defaultImage = pictured.at(-1)?.images?.[0]?.link;
  return {
    ...renameFields(product, fields),
    ...(defaultImage && { defaultImage }),
    colors: pictured.map((group) => ({
      images: linksOf(group),
      name: group.images?.[0]?.title,
      type: group.images?.[0]?._type,
    })),
  };
}
