/*
 * Translates a basket or an order of the shop API into the app's own field names. The tables say
 * which fields are kept: a plain text is the shop's name for a field, and a pair adds a table for
 * what is inside it, be it one object or a list. They build on one another up to the table for the
 * whole basket, which the mapping function applies before it tidies the lines. What no table names
 * is left out.
 */
import { renameFields } from "@lib/pure/renameFields";
import type { ShopBasket, ShopOrder } from "../clients/ocapi.types";

/**
 * Fields that the mapping reads and that are typed here, to be joined to the basket's type in the
 * cast below.
 */
type Lists = {
  _flash?: { type?: string; message?: string; path?: string; details?: unknown }[];
  shipping_items?: Record<string, unknown>[];
};

/**
 * Serves both the billing address and the shipping address of each shipment.
 */
const address = {
  id: "id",
  address1: "address1",
  firstName: "first_name",
  lastName: "last_name",
  fullName: "full_name",
  city: "city",
  stateCode: "state_code",
  postalCode: "postal_code",
  countryCode: "country_code",
  phone: "phone",
} as const;

/**
 * The shipping method has no table of its own, so it comes through whole, with the shop's field
 * names inside it.
 */
const shipment = {
  adjustedMerchandizeTotalTax: "adjusted_merchandize_total_tax",
  adjustedShippingTotalTax: "adjusted_shipping_total_tax",
  gift: "gift",
  merchandizeTotalTax: "merchandize_total_tax",
  productSubTotal: "product_sub_total",
  productTotal: "product_total",
  shipmentId: "shipment_id",
  shipmentTotal: "shipment_total",
  shippingStatus: "shipping_status",
  shippingMethod: "shipping_method",
  shippingTotal: "shipping_total",
  shippingTotalTax: "shipping_total_tax",
  taxTotal: "tax_total",
  shippingAddress: ["shipping_address", address],
} as const;

/** What shipping costs for a line, and what the line itself costs. */
const cost = {
  adjustedTax: "adjusted_tax",
  basePrice: "base_price",
  itemId: "item_id",
  price: "price",
  priceAfterItemDiscount: "price_after_item_discount",
  shipmentId: "shipment_id",
  tax: "tax",
  taxBasis: "tax_basis",
  taxClassId: "tax_class_id",
  taxRate: "tax_rate",
} as const;

/** Cards come with their masked number, never with the whole one. */
export const paymentCard = {
  cardType: "card_type",
  expMonth: "expiration_month",
  expYear: "expiration_year",
  cardHolderName: "holder",
  cardNumber: "masked_number",
  lastDigits: "number_last_digits",
} as const;

/**
 * The card goes through its own table, which is what keeps `number` out of the app's record.
 */
const paymentInstrument = {
  paymentCard: ["payment_card", paymentCard],
  maskedGiftCertificateCode: "masked_gift_certificate_code",
  amount: "amount",
  paymentInstrumentId: "payment_instrument_id",
  paymentMethodId: "payment_method_id",
} as const;

/**
 * Adds to the shared cost fields what only a product line has. Shipping items use the cost fields
 * alone.
 */
const line = {
  ...cost,
  priceAdjustments: ["price_adjustments", { price: "price", couponCode: "coupon_code" }],
  bonusProductLineItem: "bonus_product_line_item",
  itemText: "item_text",
  priceAfterOrderDiscount: "price_after_order_discount",
  productId: "product_id",
  name: "product_name",
  brand: "c_brand",
  quantity: "quantity",
} as const;

/**
 * `coupons` is read from the price adjustments of the whole order; those of a single line stay
 * with that line. An order's number isn't among these fields: whoever maps an order has to add it,
 * as `toOrder` does.
 */
const basket = {
  resourceState: "_resource_state",
  messages: ["_flash", { type: "type", message: "message", path: "path", details: "details" }],
  adjustedMerchandizeTotalTax: "adjusted_merchandize_total_tax",
  adjustedShippingTotalTax: "adjusted_shipping_total_tax",
  agentBasket: "agent_basket",
  id: "basket_id",
  billingAddress: ["billing_address", address],
  channel: "channel_type",
  creationDate: "creation_date",
  currency: "currency",
  customerInfo: [
    "customer_info",
    { customerId: "customer_id", customerNumber: "customer_no", email: "email" },
  ],
  lastModified: "last_modified",
  merchandizeTotalTax: "merchandize_total_tax",
  orderTotal: "order_total",
  productSubTotal: "product_sub_total",
  productTotal: "product_total",
  shipments: ["shipments", shipment],
  shippingItems: ["shipping_items", cost],
  shippingTotal: "shipping_total",
  shippingTotalTax: "shipping_total_tax",
  taxTotal: "tax_total",
  coupons: ["order_price_adjustments", { couponCode: "coupon_code", price: "price" }],
  paymentInstruments: ["payment_instruments", paymentInstrument],
  items: ["product_items", line],
} as const;

/** The app's record of a basket or an order of the shop API. */
export function mapBasketResponse(body: Partial<ShopBasket | ShopOrder> | undefined) {
  // Orders go through the basket's table too, and the cast lets the result have one type for both.
  const mapped = renameFields(body as (Partial<ShopBasket> & Lists) | undefined, basket);
  for (const item of mapped.items ?? []) {
    // An empty list is removed, so that having the field means there is an adjustment: [] goes,
    // while [{ price: -5 }, { price: -1 }] stays.
    if (item.priceAdjustments?.length === 0) delete item.priceAdjustments;
  }
  return mapped;
}

/**
 * Follows from the function's result, so the types of the current order and its lines change along
 * with the tables.
 */
export type MappedBasket = ReturnType<typeof mapBasketResponse>;
