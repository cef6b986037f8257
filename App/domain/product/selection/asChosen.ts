import { getProductListPrices, getProductSalesPrices } from "@domain/product/productPrices";
import { formatPrice } from "@lib/pure/amounts/formatPrice";
import type { Product, ProductVariant, SelectedValues, VariationAttribute } from "../Product";
import { ProductAvailabilityEnum } from "../ProductAvailabilityEnum";
import { attributeToChoose, availabilityWith, isInStock, variantsWith, variantWith } from "./choice";
import { kindOf } from "./kindOf";
import { initialValues } from "./selectedValues";

/**
 * The product as its own list of variants tells it: the chosen variant, or the master while something is left to choose.
 * A combination that isn't made is neither of them, and sold out.
 */
export function asChosen(product: Product, chosen: SelectedValues): Product {
  const { variants, variationAttributes } = product;
  if (!variants?.length || !variationAttributes?.length) return product;

  const masterId = product.master?.masterId ?? product.id;
  const variant = variantWith(variants, chosen);
  const availability = variant ? variant.availability : availabilityWith(variants, chosen);
  const next = {
    ...product,
    availability,
    variationAttributes: variationAttributes.map((attribute) => withStock(attribute, variants, chosen)),
  };
  if (attributeToChoose(product, chosen)) {
    return { ...next, id: masterId, productType: kindOf(product, "master") };
  }
  return {
    ...next,
    id: variant?.productId ?? masterId,
    productType: kindOf(product, variant && "variant"),
    prices: pricesOf(variant ? [variant] : variants, product),
  };
}

/** Before the shopper has chosen anything: with something left to choose, a product is as it came. */
export const asOpened = (product: Product, initial = initialValues(product, {})) =>
  attributeToChoose(product, initial) ? product : asChosen(product, initial);

/** Each value as it is beside the other choices. */
function withStock(attribute: VariationAttribute, variants: ProductVariant[], chosen: SelectedValues) {
  const type = attribute.type ?? "";
  const values = attribute.values?.map((value) => {
    const inStock = variantsWith(variants, { ...chosen, [type]: value }).filter(isInStock);
    return {
      ...value,
      isSelected: value.value === chosen[type]?.value,
      orderable: inStock.length > 0,
      isLowStock: inStock.length > 0 && inStock.every(isLow),
    };
  });
  return { ...attribute, values: values ?? null };
}

const isLow = ({ availability }: ProductVariant) => availability?.type === ProductAvailabilityEnum.LOW_STOCK;

function pricesOf(variants: ProductVariant[], { prices }: Product): Product["prices"] {
  const priced = { __typename: "Product", productType: { master: true }, variants };
  const sales = getProductSalesPrices(priced);
  const list = getProductListPrices(priced);
  const money = (value = 0) => ({
    __typename: "Price" as const,
    value,
    currency: prices?.sales?.currency ?? null,
    formatted: formatPrice(value),
    decimalPrice: value.toFixed(2),
  });
  return {
    __typename: "ProductPrices",
    sales: money(sales.min),
    salesMax: money(sales.max),
    list: money(list.min),
    listMax: money(list.max),
    productPriceDiscount: Math.max(...variants.map((one) => one.availability?.productDiscount ?? 0)),
  };
}
