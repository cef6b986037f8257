import { ocapi } from "../clients/ocapi";
import type { ShopProduct } from "../clients/ocapi.types";
import { mapOcapiProduct, type OcapiProductDetails } from "../product/mapOcapiProduct";

type Line = { productId?: string; details?: OcapiProductDetails };

/** Gives each line of a basket or an order of the shop API its product. One that is no longer sold has none. */
export async function appendProductDetailsToBag<Bag extends { productItems?: Line[] }>(bag: Bag) {
  const lines = bag.productItems ?? [];
  const ids = lines.flatMap(({ productId }) => productId || []);
  if (ids.length === 0) return bag;
  const { data = [] } = await ocapi.productDetails<{ data?: ShopProduct[] }>(`(${ids})`, {
    expand: "availability,images,prices,variations",
    expandDetails: false,
    all_images: true,
  });
  const products = new Map(data.map((product) => [product.id, product]));
  for (const line of lines) {
    const product = products.get(line.productId ?? "");
    if (product) line.details = mapOcapiProduct(product);
  }
  return bag;
}
