/*
 * Turns the store's own basket records into the snake_case documents of the shop API. A basket is
 * priced once through `basketTotals`, and those amounts then feed the basket itself, its single
 * shipment, the shipping item and the product lines, so the figures agree with each other. An
 * order is built from the basket document: some basket fields are taken out and the facts of the
 * sale are laid over the rest. Fields without a value are left as undefined, which JSON drops.
 */
import { picture, swatch } from "./catalogue/facts.ts";
import { basketTotals, shippingMethod, taxIn, toCents, toPesos, VAT } from "./pricing.ts";
import type { Address, Basket, BasketLine, OrderDocument, Place, World } from "./types.ts";

type Document = Record<string, unknown>;

/** The commerce platform leaves an empty list out of its answers. */
const filled = <T>(list: T[]) => (list.length ? list : undefined);
/**
 * Subtracts in centavos, because pesos with decimals do not subtract cleanly: 0.3 - 0.1 gives
 * 0.19999999999999998.
 */
const minus = (amount: number, part: number) => toPesos(toCents(amount) - toCents(part));

/** A basket as the commerce shop API shows it. */
export function basketDocument(world: World, basket: Basket) {
  const totals = basketTotals(world, basket);
  const method = shippingMethod(basket.shippingMethodId);
  // The store counts only while the chosen method is a pickup. A `storeId` left over from an
  // earlier choice is ignored for home delivery, and an id that matches no place leaves the
  // shopper's own address in the shipment.
  const store = method.c_storePickupEnabled
    ? world.places.all.find((place) => place.id === basket.storeId)
    : undefined;
  // A basket may belong to a customer id that has no person behind it. The number, name and email
  // are then undefined, and the id alone is shown.
  const person = world.people.all.get(basket.customerId);
  // Prices are looked up by item id and not by product id, so two lines with the same SKU, such as
  // a bought piece and a gift, keep their own prices.
  const lines = basket.lines.map((line) => lineDocument(world, line, totals.lines.get(line.itemId)));
  const coupon = basket.coupons.find((entry) => entry.statusCode === "applied");
  const shippingTax = taxIn(totals.shipping);
  // The product tax is what remains of the whole tax after shipping. Rounding it on its own could
  // leave the two parts a centavo away from `tax_total`.
  const productTax = minus(totals.tax, shippingTax);
  const amounts = {
    adjusted_merchandize_total_tax: productTax,
    adjusted_shipping_total_tax: shippingTax,
    merchandize_total_tax: toPesos(lines.reduce((sum, line) => sum + toCents(line.tax), 0)),
    product_sub_total: totals.productSubTotal,
    product_total: totals.productTotal,
    shipping_total: totals.shipping,
    shipping_total_tax: shippingTax,
    tax_total: totals.tax,
  };

  return {
    _v: "21.2",
    _type: "basket",
    _resource_state: `${basket.id}-${Date.parse(basket.changedAt)}`,
    _flash: filled(missing(basket)),
    ...amounts,
    agent_basket: false,
    basket_id: basket.id,
    billing_address: addressDocument(basket.billingAddress),
    bonus_discount_line_items: filled(
      basket.bonusDiscountLineItems.map((offer) => ({
        id: offer.id,
        promotion_id: offer.promotionId,
        max_bonus_items: offer.maxBonusItems,
        bonus_products: offer.productIds.map((id) => ({
          product_id: id,
          product_name: world.catalogue.find(id)?.product.name,
        })),
      })),
    ),
    channel_type: "storefront",
    coupon_items: filled(
      basket.coupons.map((entry) => ({
        coupon_item_id: entry.couponItemId,
        code: entry.code,
        status_code: entry.statusCode,
        valid: entry.statusCode === "applied",
      })),
    ),
    creation_date: basket.createdAt,
    currency: "MXN",
    customer_info: {
      customer_id: basket.customerId,
      customer_no: person?.customerNo,
      customer_name: person && fullName({ first_name: person.firstName, last_name: person.lastName }),
      email: person?.email,
    },
    last_modified: basket.changedAt,
    order_price_adjustments:
      coupon && totals.orderDiscount
        ? [{ coupon_code: coupon.code, price: minus(0, totals.orderDiscount), manual: false }]
        : undefined,
    order_total: totals.total,
    payment_instruments: filled(basket.paymentInstruments),
    product_items: filled(lines),
    shipments: [
      {
        ...amounts,
        shipment_id: "me",
        shipment_total: totals.total,
        shipping_status: "not_shipped",
        gift: false,
        shipping_method: method,
        shipping_address: addressDocument(basket.shippingAddress, store),
        c_curbside: method.id === "curbside",
        c_fromStoreId: store?.id,
      },
    ],
    shipping_items: [
      {
        item_id: `${basket.id}-shipping`,
        shipment_id: "me",
        item_text: "Envío",
        base_price: totals.shipping,
        price: totals.shipping,
        price_after_item_discount: totals.shipping,
        ...taxFields(totals.shipping, totals.shipping),
      },
    ],
    taxation: "gross",
  };
}

/** An order as the commerce shop API shows it: the basket that it was, with what the sale added. */
export function orderDocument(
  world: World,
  basket: Basket,
  sale: { order_no: string; status: string; creation_date: string } & Document,
): OrderDocument {
  // An order has its own number and nothing left to complete, so the basket's id and its list of
  // missing things are taken out here. The product lines are set apart to get another price.
  const { basket_id, _flash, product_items, ...rest } = basketDocument(world, basket);
  // The history shows what was paid for a line beside what it cost at first.
  const lines = product_items?.map((line) => ({ ...line, price: line.price_after_item_discount }));
  // The order of the spreads matters. `sale` comes last so that its status, creation date and
  // payment instruments replace the basket's, and so that a caller can blank a field by passing it
  // as undefined, as orders from a till do with `shipments`.
  return { ...rest, product_items: lines, _type: "order", last_modified: sale.creation_date, ...sale };
}

/**
 * The zero prices step in when the totals hold no entry for the line, so the document can still be
 * built.
 */
function lineDocument(
  world: World,
  line: BasketLine,
  prices = { price: 0, unitPrice: 0, afterItemDiscount: 0, afterOrderDiscount: 0 },
) {
  // A SKU that the catalogue does not know leaves the name, brand, images and variant undefined,
  // while the ids, quantity and prices are still shown.
  const found = world.catalogue.find(line.skuId);
  const product = found?.product;
  const sku = found?.sku;
  const colour = product?.colours.find((candidate) => candidate.id === sku?.colour);
  const size = product?.sizes.find((candidate) => candidate.id === sku?.size);
  const length = product?.lengths.find((candidate) => candidate.id === sku?.length);
  const cut = product?.cuts.find((candidate) => candidate.id === sku?.cut);
  const variant = [
    colour && `Color: ${colour.name}`,
    size && `Talla: ${size.name}`,
    length && `Largo: ${length.name}`,
    cut && `Corte: ${cut.name}`,
  ].filter(Boolean);
  // List price of the whole line, multiplied in centavos. It becomes `c_originalPrice` unless the
  // line price is higher, so the original price never falls below the price charged before
  // discounts.
  const listPrice = toPesos(toCents(sku?.listPrice ?? 0) * line.quantity);
  // What the discounts on the line itself took off. A line of 1000 that falls to 750 gives 250
  // here and an adjustment of -250 below; a difference of 0 leaves `price_adjustments` out.
  const off = minus(prices.price, prices.afterItemDiscount);
  const gift = Boolean(line.bonusDiscountLineItemId);

  return {
    item_id: line.itemId,
    product_id: line.skuId,
    product_name: product?.name,
    item_text: product?.name,
    quantity: line.quantity,
    base_price: prices.unitPrice,
    price: prices.price,
    price_after_item_discount: prices.afterItemDiscount,
    price_after_order_discount: prices.afterOrderDiscount,
    price_adjustments: off
      ? [{ price: minus(0, off), item_text: gift ? "Regalo" : "Segunda pieza al 50%" }]
      : undefined,
    bonus_product_line_item: gift,
    bonus_discount_line_item_id: line.bonusDiscountLineItemId,
    shipment_id: "me",
    ...taxFields(prices.afterItemDiscount, prices.afterOrderDiscount),
    c_brand: product?.brand,
    c_brandName: product?.brand,
    c_originalPrice: Math.max(listPrice, prices.price),
    c_variantInfo: variant.join("; ") || undefined,
    c_colorDetail: colour && [{ selectedName: colour.name, url: swatch(world, colour.hex) }],
    c_images: product && { productmain: { large: { link: picture(world, product, 600, colour?.id) } } },
  };
}

/**
 * Prices already contain the tax. The basis is therefore the full price, and the tax is the part
 * inside it, not an amount to add on top.
 */
const taxFields = (price: number, adjustedPrice: number) => ({
  tax: taxIn(price),
  adjusted_tax: taxIn(adjustedPrice),
  tax_basis: price,
  tax_class_id: "standard",
  tax_rate: VAT,
});

/**
 * Empty parts are dropped before joining, so a missing second name leaves no double space: "Ana",
 * nothing, "Torres" becomes "Ana Torres". An address without names gives an empty string.
 */
export const fullName = (address: Partial<Address>) =>
  [address.first_name, address.c_firstName2, address.last_name, address.c_lastName2]
    .filter(Boolean)
    .join(" ");

/** An order that is collected shows the store's address under the shopper's name. */
function addressDocument(address: Partial<Address> | undefined, store?: Place) {
  if (!address) return undefined;
  // The id is shown under another name, and `preferred` is left out because it belongs to the
  // customer's list of addresses, not to a delivery.
  const { address_id, preferred, ...fields } = address;
  const document = { id: address_id, ...fields, full_name: fullName(address) };
  if (!store) return document;
  // Only the name and phone are kept from the shopper. Spreading the whole address would mix the
  // shopper's outer number, municipality and landmark with the street of the store.
  const { first_name, last_name, full_name, phone } = document;
  const { address1, postal_code, city, state_code, country_code } = store;
  const place = { address1, postal_code, city, state_code, country_code };
  return { first_name, last_name, full_name, phone, ...place, c_fluentStoreLocatorStoreID: store.id };
}

/** What the basket still needs before it can become an order, in the platform's own words. */
export function missing(basket: Basket) {
  // Each row holds the value to test, the error type, the message for the shopper and the path of
  // the field. Lists are tested by their length, since an empty array counts as true and 0 does
  // not.
  const checks: [unknown, string, string, string][] = [
    [basket.lines.length, "ProductItemsRequired", "La bolsa está vacía.", "$.product_items"],
    [
      basket.shippingAddress,
      "ShippingAddressRequired",
      "Falta la dirección de entrega.",
      "$.shipments[0].shipping_address",
    ],
    [
      basket.billingAddress,
      "BillingAddressRequired",
      "Falta la dirección de facturación.",
      "$.billing_address",
    ],
    [
      basket.paymentInstruments.length,
      "PaymentMethodRequired",
      "Falta la forma de pago.",
      "$.payment_instruments",
    ],
  ];
  // Rows with a value add nothing, and the others become one entry each in the order of the table.
  // A complete basket gives an empty list, which `basketDocument` turns into no `_flash` at all.
  return checks.flatMap(([present, type, message, path]) => (present ? [] : [{ type, message, path }]));
}
