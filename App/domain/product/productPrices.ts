/**
 * Gathers the prices of a product and narrows them to a lowest and a highest, once for list prices
 * and once for sales prices. Both start from the product's own range, add one price for each
 * variant of a master, drop what is missing or zero and take the bounds of the rest.
 */
type Price = { value?: number | null } | null;

type PricedAvailability = {
  productPrice?: number | null;
  productSales?: number | null;
  productDiscount?: number | null;
};

type PricedVariant = { price?: number | null; availability?: PricedAvailability | null };

export type PricedProduct = {
  __typename?: string;
  prices?: { list?: Price; listMax?: Price; sales?: Price; salesMax?: Price } | null;
  productType?: { master?: boolean | null } | null;
  variants?: PricedVariant[] | null;
};

/**
 * Either both ends are there or neither is, so a check of one settles the other.
 */
export type PriceBounds = { min: number; max: number } | { min: undefined; max: undefined };

/**
 * A variant's plain price counts only where it has no availability; an availability without a
 * productPrice adds nothing.
 */
export function getAllListProductPrices(product: PricedProduct) {
  const { list, listMax } = product.prices ?? {};
  return usable([
    list?.value,
    listMax?.value,
    ...variantsOfMaster(product).map(({ availability, price }) =>
      availability ? availability.productPrice : price,
    ),
  ]);
}

export function getAllSalesProductPrices(product: PricedProduct) {
  const { sales, salesMax } = product.prices ?? {};
  return usable([sales?.value, salesMax?.value, ...variantsOfMaster(product).map(salesPrice)]);
}

export const getProductListPrices = (product: PricedProduct) => bounds(getAllListProductPrices(product));

export const getProductSalesPrices = (product: PricedProduct) => bounds(getAllSalesProductPrices(product));

/** Search hits carry their range in their own prices; only a whole product has variants to ask. */
function variantsOfMaster({ __typename, productType, variants }: PricedProduct) {
  return (__typename === "Product" && productType?.master && variants) || [];
}

const salesPrice = ({ availability, price }: PricedVariant) =>
  availability ? salePriceOf(availability) : price;

/** The percentage is a rounded one: it counts only where the shop tells no sale price of its own. */
export function salePriceOf({ productPrice, productSales, productDiscount }: PricedAvailability) {
  const isReduced = productSales && productPrice && productSales < productPrice;
  // With a price of 80, a discount of 25 and a sale price that is missing or also 80, the result
  // is 80 - 25 * 80 / 100 = 60. A sale price of 59.99 is below 80 and is returned as it is.
  if (isReduced || !productPrice || !productDiscount || productDiscount < 0) return productSales;
  return productPrice - (productDiscount * productPrice) / 100;
}

/**
 * Zero goes out together with null and undefined, so it can't become the minimum.
 */
const usable = (prices: (number | null | undefined)[]) => prices.filter((price): price is number => !!price);

function bounds(prices: number[]): PriceBounds {
  // Without this, Math.min and Math.max of nothing would give Infinity and -Infinity.
  if (prices.length === 0) return { min: undefined, max: undefined };
  return { min: Math.min(...prices), max: Math.max(...prices) };
}
