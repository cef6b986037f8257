/*
 * Asks the shop for the products of all basket lines in one request and writes each product onto
 * its line. The lines are changed in place, so the caller gets back the very object it passed in.
 * An empty basket sends no request, and a refusal or an answer without a list leaves the lines
 * untouched.
 */
import type { ShopProduct } from "@domain/clients/ocapi.types";
import { mapOcapiProduct, type OcapiProductDetails } from "@domain/product/mapOcapiProduct";
import type { MappedBasket } from "../answers/mapBasketResponse";
import { shop } from "./shop";

type Line = NonNullable<MappedBasket["items"]>[number] & { details?: OcapiProductDetails };

/** Puts the product of each line under its `details`. A line whose product the shop doesn't know stays as it is. */
export async function appendProductDetailsToBag(basket: MappedBasket) {
  const lines: Line[] = basket.items ?? [];
  if (lines.length === 0) return basket;

  const { ok, data } = await shop.getProductDetails({
    productId: `(${lines.map((line) => line.productId).join(",")})`,
    expand: "availability,images,prices,variations",
    all_images: true,
  });
  const products = ok && (data as { data?: ShopProduct[] } | undefined)?.data;
  if (!Array.isArray(products)) return basket;

  // Position stands in for an id that isn't found, but only when the counts agree: with three
  // lines and two products, index 1 may belong to the third line.
  const isComplete = products.length === lines.length;
  for (const [index, line] of lines.entries()) {
    const product =
      products.find(({ id }) => id === line.productId) ?? (isComplete ? products[index] : undefined);
    if (product) line.details = mapOcapiProduct(product);
  }
  return basket;
}
