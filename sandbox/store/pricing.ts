/*
 * Reckons what a bag costs, from the catalogue's prices at the time of the call, as basket lines
 * hold none. `basketTotals` first prices the lines, then takes off gifts and the second-piece
 * promotion, and last spreads the coupon over what remains. Each step starts from the result of
 * the one before, so their order decides the amounts. Amounts stay in whole centavos throughout
 * and turn into pesos only in the returned totals.
 */
import { couponDiscount } from "./coupons.ts";
import type { Basket, BasketLine, BasketTotals, Product, World } from "./types.ts";

export const VAT = 0.16;
const SECOND_PIECE = "segunda-pieza";

/** Reckoned in whole centavos, so that the lines always add up to the total. */
export const toCents = (pesos: number) => Math.round(pesos * 100);
export const toPesos = (cents: number) => cents / 100;

/** The part of a price that is value-added tax: prices include it. */
const taxInside = (cents: number) => cents - Math.round(cents / (1 + VAT));
export const taxIn = (pesos: number) => toPesos(taxInside(toCents(pesos)));

export type ShippingMethod = {
  id: string;
  name: string;
  description: string;
  price: number;
  c_storePickupEnabled: boolean;
};

/** The shop ships free, and says so everywhere. */
export const shippingMethods: ShippingMethod[] = [
  {
    id: "standard",
    name: "Envío a domicilio",
    description: "Recíbelo de 3 a 5 días hábiles",
    price: 0,
    c_storePickupEnabled: false,
  },
  {
    id: "pickup",
    name: "Recoge en tienda",
    description: "Listo en 24 horas en el módulo de entregas",
    price: 0,
    c_storePickupEnabled: true,
  },
  {
    id: "curbside",
    name: "Recoge sin bajar de tu auto",
    description: "Te lo llevamos a la zona de entrega",
    price: 0,
    c_storePickupEnabled: true,
  },
];

/**
 * An unknown id falls back to the first entry, home delivery, so the order of the list matters.
 */
export const shippingMethod = (id: string) =>
  shippingMethods.find((method) => method.id === id) ?? (shippingMethods[0] as ShippingMethod);

export function basketTotals(world: World, basket: Basket): BasketTotals {
  const bought = basket.lines.map((line) => {
    const found = world.catalogue.find(line.skuId);
    // A line whose id the catalogue doesn't find, or finds without a variant, counts as 0 but
    // stays in the totals.
    return { line, product: found?.product, unit: toCents(found?.sku?.price ?? 0) };
  });
  const halved = secondPieces(world, bought);
  const priced = bought.map(({ line, unit }) => {
    const price = unit * line.quantity;
    // A gift line ends at 0 here, while its `price` still shows the full amount.
    const afterItem = line.bonusDiscountLineItemId ? 0 : price - (halved.get(line.itemId) ?? 0);
    return { line, unit, price, afterItem };
  });
  const subTotal = sum(priced.map((entry) => entry.afterItem));
  const discount = couponDiscount(basket, subTotal)?.cents ?? 0;
  const shares = share(
    discount,
    priced.map((entry) => entry.afterItem),
  );
  const productTotal = subTotal - discount;
  const shipping = basket.lines.length ? toCents(shippingMethod(basket.shippingMethodId).price) : 0;

  const lines: BasketTotals["lines"] = new Map();
  // Tax is added up from the rounded lines, not taken from the total, and the two can differ:
  // three lines of 1.00 hold 0.14 each, 0.42 together, while 3.00 at once would give 0.41.
  let tax = taxInside(shipping);
  priced.forEach((entry, index) => {
    const afterOrder = entry.afterItem - (shares[index] ?? 0);
    tax += taxInside(afterOrder);
    lines.set(entry.line.itemId, {
      price: toPesos(entry.price),
      unitPrice: toPesos(entry.unit),
      afterItemDiscount: toPesos(entry.afterItem),
      afterOrderDiscount: toPesos(afterOrder),
    });
  });
  return {
    lines,
    productSubTotal: toPesos(subTotal),
    productTotal: toPesos(productTotal),
    orderDiscount: toPesos(discount),
    shipping: toPesos(shipping),
    tax: toPesos(tax),
    total: toPesos(productTotal + shipping),
  };
}

type Bought = { line: BasketLine; product: Product | undefined; unit: number };

/** Of the pieces of one brand, every second one costs half: the cheaper of its pair. */
function secondPieces(world: World, bought: Bought[]): Map<string, number> {
  const pieces = new Map<string, { itemId: string; unit: number }[]>();
  const discounts = new Map<string, number>();
  if (!world.catalogue.promotions.get(SECOND_PIECE)?.enabled) return discounts;
  for (const { line, product, unit } of bought) {
    if (!product?.promotions.includes(SECOND_PIECE) || line.bonusDiscountLineItemId) continue;
    const ofBrand = pieces.get(product.brand) ?? [];
    for (let piece = 0; piece < line.quantity; piece++) ofBrand.push({ itemId: line.itemId, unit });
    pieces.set(product.brand, ofBrand);
  }
  for (const ofBrand of pieces.values()) {
    // Dearest first, so that neighbours form pairs and the odd places hold the cheaper piece.
    // Units of 50000, 30000 and 20000 give 15000 off the second; the third has no partner and
    // keeps its price.
    ofBrand.sort((one, other) => other.unit - one.unit);
    for (const [place, { itemId, unit }] of ofBrand.entries()) {
      // Added up by line, as several pieces of one line can be halved: four pieces at 10000 get
      // 5000 off twice.
      if (place % 2) discounts.set(itemId, (discounts.get(itemId) ?? 0) + Math.round(unit / 2));
    }
  }
  return discounts;
}

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** Spreads a discount over the lines by their weight; the centavos left over go to the first lines. */
function share(discount: number, weights: number[]): number[] {
  const whole = sum(weights);
  if (!discount || !whole) return weights.map(() => 0);
  // Rounding down never gives out too much: 100 over three lines of 333 makes 33 each, and the 1
  // left over turns the result into 34, 33, 33.
  const shares = weights.map((weight) => Math.floor((discount * weight) / whole));
  let left = discount - sum(shares);
  return shares.map((part, index) => {
    // No share may exceed its line, so a gift line with weight 0 gets no spare centavo. With a
    // discount no larger than the whole, one pass is enough to hand out all that is left.
    if (!left || part >= (weights[index] ?? 0)) return part;
    left--;
    return part + 1;
  });
}
