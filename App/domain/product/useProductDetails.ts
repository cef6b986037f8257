/*
 * Derives the facts that a product display needs, such as prices, promotion, stock and wishlist,
 * from records of three sources. getFacts computes what depends on the product alone and is
 * memoised; the hook adds what also depends on who is signed in. The type name picks the rules for
 * stock and removal: a search hit goes by its own orderable flag, a master by its variants,
 * another product by its own fields.
 */
import type { AllProductFieldsFragment } from "@domain/graphql/operations.generated";
import { useMemo } from "react";
import { useSignedInCustomer } from "../clients/asker";
import { getProductMainImage } from "./getProductMainImage";
import { getProductListPrices, getProductSalesPrices } from "./productPrices";
import { isSoldOut } from "./stock";

type Product = AllProductFieldsFragment;
/** Not every kind of product has all the fields. */
type Partly<Value> = Value extends (infer Item)[]
  ? Partly<Item>[]
  : Value extends object
    ? { [Field in keyof Value]?: Partly<Value[Field]> }
    : Value;
type Availability = Partly<NonNullable<Product["availability"]>>;
type Variant = { orderable: boolean | null; price: number | null; availability: Availability | null };

/** What is read of a product of the catalogue, a search hit ("ProductSearchHit") or a visual-search offer (no type name). */
export type ProductRecord = Partly<
  Pick<Product, "promotions" | "variationAttributes" | "productType" | "prices" | "images" | "inventory">
> & {
  __typename?: string;
  orderable?: boolean | null;
  availability?: Availability | null;
  variants?: Variant[] | null;
};

/** What every place that shows a product tells about it. */
export function useProductDetails(product?: ProductRecord | null) {
  const isGuest = !useSignedInCustomer();
  // A product changed in place keeps its old facts, as the memo compares the object itself.
  const facts = useMemo(() => getFacts(product), [product]);
  const isSingleProduct = !product?.productType?.set && !product?.productType?.bundle;
  return { ...facts, isAvailableForWishlist: isSingleProduct && !isGuest };
}

function getFacts(product?: ProductRecord | null) {
  const listPrices = product ? getProductListPrices(product) : undefined;
  const salesPrices = product ? getProductSalesPrices(product) : undefined;
  const isSet = Boolean(product?.productType?.set);
  return {
    promotion: getPromotion(product),
    hasMoreColors: hasMoreColors(product),
    price: listPrices?.min,
    priceMax: listPrices?.max,
    discount: salesPrices?.min,
    discountMax: salesPrices?.max,
    showFromLabel: isSet,
    hideRange: isSet,
    isOutOfStock: isOutOfStock(product),
    isRemoved: isRemoved(product),
    mainImage: getProductMainImage(product),
  };
}

/** The best-ranked promotion that has something to announce. */
export function getPromotion(product?: ProductRecord | null) {
  // Rank 0 counts as no rank, and an empty callout has nothing to show.
  const announced = product?.promotions?.filter(
    ({ rank, enabled, calloutMsg }) => rank && enabled && calloutMsg,
  );
  // The filter has made a new array, so this sort leaves the product's own promotions in their
  // order.
  return announced?.sort((one, other) => Number(one.rank) - Number(other.rank))[0];
}

export function hasMoreColors(product?: ProductRecord | null) {
  const colors = product?.variationAttributes?.find(({ type }) => type === "color");
  return (colors?.values?.length ?? 0) > 1;
}

function isOutOfStock(product?: ProductRecord | null) {
  if (product?.__typename === "ProductSearchHit") return !product.orderable;
  // The master's own availability is not looked at. Without variants there is none left to sell,
  // so it is out of stock.
  if (isMaster(product)) return !product?.variants?.some((variant) => !isSoldOut(variant.availability));
  return isSoldOut(product?.availability);
}

/** No longer sold. An offer doesn't tell. */
function isRemoved(product?: ProductRecord | null) {
  if (product?.__typename === "ProductSearchHit") return !product.orderable;
  // Here undefined stands apart from false: it is unknown whether an offer is still sold.
  if (product?.__typename !== "Product") return undefined;
  if (isMaster(product)) return !product.variants?.some((variant) => variant.orderable);
  // A product without inventory counts as removed.
  return !product.inventory?.orderable;
}

const isMaster = (product?: ProductRecord | null) =>
  product?.__typename === "Product" && Boolean(product.productType?.master);
