import { ProductAvailabilityEnum } from "@domain/product/ProductAvailabilityEnum";
import type { Product, VariationValue } from "../Product";

/** The large pictures of a product, each once. */
export function mainPictures(product?: Product) {
  const links = (product?.images ?? [])
    .filter(({ imageSize, imageType }) => imageSize === "large" && imageType === "main")
    .map(({ link }) => link ?? "")
    .filter((link) => link.startsWith("http"));
  return [...new Set(links)];
}

/** The pictures that a product came with of a colour, in place of another one's. */
export function inColor(product: Product, color?: VariationValue): Product {
  const own = product.colors?.find(({ value }) => value === color?.value)?.images ?? [];
  const links = own.map(({ link }) => link);
  if (!own.length || product.images?.some(({ link }) => links.includes(link))) return product;
  return {
    ...product,
    images: own.map((image) => ({ ...image, imageType: "main" as const, imageSize: "large" as const })),
  };
}

/** The text key of the button that puts the product into the bag. */
export function buttonTitle(product: Product | undefined, isOutOfStock: boolean, chosenMembers = 0) {
  const { productType, availability } = product ?? {};
  const { PREORDER, BACKORDER } = ProductAvailabilityEnum;
  const isPreorder = availability?.type === PREORDER;

  if (productType?.set) return chosenMembers > 0 ? "pdp.set.addToBag" : "pdp.addToBag";
  if (isPreorder) return "pdp.preorder";
  const canWait = availability?.type === BACKORDER || productType?.master;
  return isOutOfStock && !canWait ? "pdp.outOfStock" : "pdp.addToBag";
}
