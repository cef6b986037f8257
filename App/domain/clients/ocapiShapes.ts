/*
 * Describes the shop API's documents as shapes: functions that take an unknown value and give it
 * back typed, or nothing if it doesn't fit. In `record` the first argument lists what must be
 * there and the second what may be absent, so only fields the app can't do without, mostly ids,
 * stand in the first. Field lists that several documents share are plain objects, put into records
 * with different demands. The types in `ocapi.types` are derived from these shapes, so moving a
 * field from one argument to the other also changes what callers have to check.
 */
import { flag, listOf, number, record, type Shape, tableOf, text, words } from "@lib/pure/shapes";
import { decodeEscapes } from "@lib/pure/text/decodeEscapes";

/** Documents of the commerce shop API, as it sends them. It leaves out what is empty. */

export type ShopList<Item> = { count?: number; data?: Item[]; start?: number; total?: number };

/**
 * Wraps the shape of one item into that of a page of them. Even `data` may be absent, as the API
 * leaves out an empty list.
 */
export const shopList = <Item>(item: Shape<Item>): Shape<ShopList<Item>> =>
  record({}, { count: number, data: listOf(item), start: number, total: number });

/**
 * Shared by the two address shapes below, which differ only in whether `address_id` must be there.
 */
const address = {
  address_id: text,
  id: text,
  first_name: text,
  c_firstName2: text,
  last_name: text,
  c_lastName2: text,
  full_name: text,
  phone: text,
  address1: text,
  address2: text,
  c_outerNumber: text,
  c_innerNumber: text,
  /** The neighbourhood. */
  state_code: text,
  c_municipality: text,
  /** The name of the state. */
  city: text,
  postal_code: text,
  country_code: text,
  preferred: flag,
  c_landmark: text,
  c_fluentStoreLocatorStoreID: text,
};

/**
 * Used for billing and shipping addresses, which are valid without an id of their own.
 */
export const shopAddress = record({}, address);

/** An address in a customer's address book. */
export const customerAddress = record({ address_id: text }, address);

/**
 * `auth_type` is checked only for being text; the cast narrows the type to the two words and
 * doesn't test the value.
 */
export const shopCustomer = record(
  { customer_id: text },
  {
    auth_type: text as Shape<"guest" | "registered">,
    customer_no: text,
    email: text,
    first_name: text,
    c_firstName2: text,
    last_name: text,
    c_lastName2: text,
    login: text,
    phone_home: text,
    phone_mobile: text,
  },
);

/**
 * Covers cards, gift certificates and other ways to pay in one list, so which fields are filled
 * depends on the method and all are optional here.
 */
const paymentInstrument = {
  payment_instrument_id: text,
  payment_method_id: text,
  amount: number,
  payment_card: record(
    {},
    {
      card_type: text,
      number_last_digits: text,
      masked_number: text,
      holder: text,
      expiration_month: number,
      expiration_year: number,
      credit_card_expired: flag,
    },
  ),
  masked_gift_certificate_code: text,
  c_paymentType: text,
  c_paypalEmail: text,
  c_paypalPhoneNumber: number,
};

/**
 * In a basket or order even the instrument's id may be absent; a saved one, below, must have it,
 * since it is removed by that id.
 */
export const shopPaymentInstrument = record({}, paymentInstrument);

/** What a customer has saved to pay with. */
export const customerPaymentInstrument = record({ payment_instrument_id: text }, paymentInstrument);

/** A line that is there holds one piece at least. */
export const pieces: Shape<number> = (value) => number(value) ?? 1;

/**
 * `quantity` is required, yet a line without a readable one isn't turned away: `pieces` gives 1
 * for it. Code that adds up lines can therefore take it as a number without a check.
 */
export const shopProductItem = record(
  { quantity: pieces },
  {
    item_id: text,
    product_id: text,
    product_name: words,
    item_text: words,
    base_price: number,
    price: number,
    price_after_item_discount: number,
    price_after_order_discount: number,
    price_adjustments: listOf(record({}, { price: number, item_text: text })),
    bonus_product_line_item: flag,
    bonus_discount_line_item_id: text,
    shipment_id: text,
    c_brand: words,
    c_brandName: words,
    c_originalPrice: number,
    c_variantInfo: words,
    c_colorDetail: listOf(record({}, { selectedName: words, url: text })),
    c_images: record({}, { productmain: record({}, { large: record({}, { link: text }) }) }),
  },
);

/**
 * Shared by the method a shipment already has and by those on offer. Only the latter must have an
 * `id`, as one of them is to be chosen by it.
 */
const shippingMethod = {
  id: text,
  name: text,
  description: text,
  price: number,
  c_storePickupEnabled: flag,
};

export const shopShippingMethod = record({}, shippingMethod);

/** Those to choose from. */
export const shippingMethods = record(
  {},
  {
    applicable_shipping_methods: listOf(record({ id: text }, shippingMethod)),
    default_shipping_method_id: text,
  },
);

const shopShipment = record(
  {},
  {
    shipment_id: text,
    shipment_total: number,
    shipping_total: number,
    shipping_status: text,
    shipping_method: shopShippingMethod,
    shipping_address: shopAddress,
    c_curbside: flag,
    c_fromStoreId: text,
  },
);

/**
 * What a basket and an order have in common. A field added here appears in both `ShopBasket` and
 * `ShopOrder`.
 */
const sale = {
  billing_address: shopAddress,
  coupon_items: listOf(record({}, { coupon_item_id: text, code: text, status_code: text, valid: flag })),
  creation_date: text,
  currency: text,
  customer_info: record({}, { customer_id: text, customer_no: text, customer_name: text, email: text }),
  merchandize_total_tax: number,
  adjusted_merchandize_total_tax: number,
  order_price_adjustments: listOf(record({}, { coupon_code: text, price: number })),
  order_total: number,
  payment_instruments: listOf(shopPaymentInstrument),
  product_items: listOf(shopProductItem),
  product_sub_total: number,
  product_total: number,
  shipments: listOf(shopShipment),
  shipping_total: number,
  tax_total: number,
};

/**
 * Unlike an order, a basket passes without its id, so callers have to allow for `basket_id` being
 * undefined.
 */
export const shopBasket = record({}, { basket_id: text, ...sale });

/**
 * An order must have its number. The fields after `sale` exist for orders only.
 */
export const shopOrder = record(
  { order_no: text },
  {
    ...sale,
    status: text,
    bonus_discount_line_items: listOf(record({}, { id: text })),
    c_ticketNumber: text,
    /** One entry for each parcel; `ref` is a product's id. */
    c_trackingData: listOf(record({}, { trackingUrl: text, products: listOf(record({}, { ref: text })) })),
  },
);

/**
 * Stands on the product and again on each image group. A value must have its `value`, while its
 * name and whether it can be ordered may be missing.
 */
const variationAttributes = listOf(
  record(
    {},
    { id: text, name: words, values: listOf(record({ value: text }, { name: words, orderable: flag })) },
  ),
);

/**
 * The required `id` does more than type the field: `productAnswer` tells a single product from a
 * list by it.
 */
export const shopProduct = record(
  { id: text },
  {
    name: words,
    brand: words,
    short_description: text,
    long_description: text,
    price: number,
    step_quantity: number,
    min_order_quantity: number,
    type: tableOf(flag),
    inventory: record({}, { id: text, ats: number, stock_level: number, orderable: flag }),
    master: record({}, { master_id: text, price: number, orderable: flag }),
    product_promotions: listOf(record({}, { promotion_id: text, callout_msg: words })),
    variants: listOf(
      record({ product_id: text }, { price: number, orderable: flag, variation_values: tableOf(text) }),
    ),
    variation_values: tableOf(text),
    variation_attributes: variationAttributes,
    image_groups: listOf(
      record(
        {},
        {
          view_type: text,
          images: listOf(record({}, { _type: text, alt: words, link: text, title: words })),
          variation_attributes: variationAttributes,
        },
      ),
    ),
  },
);

/** One product, or a list when several were asked for. */
export const productAnswer: Shape<unknown> = (answer) => shopProduct(answer) ?? products(answer);
/**
 * `data` is required, so an answer that is neither a product nor a list gives nothing instead of
 * an empty list. `productAnswer` may stand above this constant because it reads it only when
 * called.
 */
const products = record({ data: listOf(shopProduct) });

/** Some come percent-encoded. */
export const categoryName: Shape<string> = (value) => {
  // An absent or empty name is returned as it is and never reaches the decoding.
  const name = words(value);
  return name && decodeEscapes(name);
};

/**
 * Written out by hand because it contains itself: TypeScript can't infer the type of a constant
 * whose own initial value refers to it.
 */
export type ShopCategory = {
  id?: string;
  name?: string;
  image?: string;
  parent_category_id?: string;
  c_showInMenu?: boolean;
  c_alternativeDisplayName?: string;
  categories?: ShopCategory[];
};

export const shopCategory: Shape<ShopCategory> = record(
  {},
  {
    id: text,
    name: categoryName,
    image: text,
    parent_category_id: text,
    c_showInMenu: flag,
    c_alternativeDisplayName: categoryName,
    // The function puts off reading `shopCategory` until an answer is judged. Named directly, the
    // constant would be read before it has its value, which throws as the module loads.
    // Subcategories are followed as deep as the answer goes.
    categories: (value) => listOf(shopCategory)(value),
  },
);

/**
 * Nothing is required, not even `id`. `store_hours` stays the text it came as, so whoever uses the
 * hours has to parse it.
 */
export const shopStore = record(
  {},
  {
    id: text,
    name: text,
    image: text,
    latitude: number,
    longitude: number,
    distance: number,
    distance_unit: text,
    address1: text,
    postal_code: text,
    city: text,
    state_code: text,
    country_code: text,
    phone: text,
    /** JSON text: {"mon":{"start":1100,"end":2100},…}. */
    store_hours: text,
  },
);
