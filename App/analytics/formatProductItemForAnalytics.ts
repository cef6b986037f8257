/**
 * Reshapes product records, bag lines and basket lines into the item fields that the analytics
 * events send. Catalogue products and other records keep their id and name in different fields, so
 * the formatters choose by __typename or by whichever field is filled. Basket lines go through
 * forVariant, which looks up the chosen variant for its price and stock. The functions only read
 * their input, and missing data leads to undefined or a default, not to an exception.
 */
export const NOT_APPLICABLE = "no aplica";

/** What the events read of any product record: a product of the catalogue, a search hit, a bag line. */
export type AnalyticsProduct = {
  __typename?: string;
  id?: string | null;
  productId?: string | null;
  name?: string | null;
  productName?: string | null;
  brandName?: string | null;
  price?: number | null;
  division?: string | null;
  department?: string | null;
  variationAttributes?:
    | readonly {
        values?: readonly { name?: string | null; isSelected?: boolean | null }[] | null;
      }[]
    | null;
};

/**
 * Holds only what the bag itself knows; price, brand and categories come from a separate product
 * record.
 */
export type AnalyticsBagLine = { productId: string; productName?: string | null; quantity?: number };

type VariantProduct = {
  id: string;
  name?: string | null;
  variants?:
    | readonly {
        product_id: string;
        price?: number;
        orderable?: boolean;
        variation_values?: { size?: string };
      }[]
    | null;
};

/**
 * Here productId is the id of a variant inside details, while details.id is the product's own.
 */
export type AnalyticsBasketLine = { productId: string; quantity: number; details: VariantProduct };

const FULL_PRODUCT = "Product";

/** The service cuts longer texts off. */
const shortened = (text: string | null | undefined) => text?.slice(0, 100);

/**
 * A full product is named by name and any other record by productName, with no fallback from one
 * to the other.
 */
export const getProductName = (product: AnalyticsProduct) =>
  shortened(product.__typename === FULL_PRODUCT ? product.name : product.productName);

/** The chosen colour, size and so on, in the product's order: "Rojo M". */
function getSelectedVariationString(product?: AnalyticsProduct | null) {
  // Attributes without a selected value give undefined here and keep their place until the next
  // step.
  const selected = product?.variationAttributes?.map(({ values }) =>
    values?.find((value) => value.isSelected),
  );
  // An empty list in place of a missing or empty name makes flatMap drop it, so no double space is
  // left. "Rojo", nothing and "M" become "Rojo M"; a product without attributes gives an empty
  // text.
  return selected?.flatMap((value) => value?.name || []).join(" ") ?? "";
}

/**
 * Takes whichever field is filled, productId before id and productName before name, so it works
 * without looking at __typename. A missing price becomes 0.
 */
export function mapProductToAnalyticsItem(product: AnalyticsProduct) {
  return {
    item_id: product.productId ?? product.id,
    item_name: shortened(product.productName ?? product.name) ?? "",
    item_brand: product.brandName,
    price: product.price ?? 0,
    item_variant: getSelectedVariationString(product),
    item_category: NOT_APPLICABLE,
    item_category2: product.division,
    item_category3: product.department,
  };
}

/**
 * Goes strictly by __typename: a record that isn't a full product is identified by productId even
 * when it has an id. Spreading false adds nothing, so item_category is present for full products
 * only.
 */
function forProduct(product: AnalyticsProduct) {
  const isFullProduct = product.__typename === FULL_PRODUCT;
  return {
    item_id: isFullProduct ? product.id : product.productId,
    item_name: getProductName(product),
    item_list_name: NOT_APPLICABLE,
    item_list_id: NOT_APPLICABLE,
    item_brand: product.brandName,
    price: product.price,
    ...(isFullProduct && { item_category: NOT_APPLICABLE }),
    item_category2: product.division,
    item_category3: product.department,
  };
}

/**
 * Id, name and quantity come from the bag line, the rest from the product details.
 */
function forBagProductItem(line: AnalyticsBagLine, details: AnalyticsProduct) {
  return {
    item_id: line.productId,
    item_name: shortened(line.productName),
    item_list_name: NOT_APPLICABLE,
    item_list_id: NOT_APPLICABLE,
    item_brand: details.brandName,
    price: details.price,
    quantity: line.quantity,
    item_variant: getSelectedVariationString(details),
    item_category: NOT_APPLICABLE,
    item_category2: details.division,
    item_category3: details.department,
  };
}

const forBasketItem = ({ details, productId, quantity }: AnalyticsBasketLine) =>
  forVariant(details, productId, quantity);

/**
 * For a single piece, hence the quantity of 1.
 */
const forProductWithVariant = (product: VariantProduct, variantId: string, listName?: string) =>
  forVariant(product, variantId, 1, listName);

function forVariant(product: VariantProduct, variantId: string, quantity: number, listName?: string) {
  // Both ids are compared as texts, so an id that arrives as a number still matches.
  const variant = product.variants?.find(({ product_id }) => String(product_id) === String(variantId));
  // customItem.value is the price times the quantity, 900 times 2 being 1800, while item.price
  // stays the unit price. When no variant matches, the value is 0, the stock reads "out_of_stock",
  // and the item's variant and price are undefined.
  return {
    customItem: {
      value: (variant?.price ?? 0) * quantity,
      size: variant?.variation_values?.size,
      stock_info: variant?.orderable ? "inStock" : "out_of_stock",
      currency: "USD",
    },
    item: {
      item_id: String(product.id),
      item_name: shortened(product.name),
      item_list_name: listName,
      item_variant: variant && String(variant.product_id),
      quantity,
      price: variant?.price,
    },
  };
}

export const formatProductItemForAnalytics = {
  forProduct,
  forBagProductItem,
  forBasketItem,
  forProductWithVariant,
  getSelectedVariationString,
};
