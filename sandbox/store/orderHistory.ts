/*
 * Makes up the orders that sample customers placed before the sandbox started. A table says how
 * long ago each order was and what is special about it, and the products come from a random
 * generator. Each order goes through a real basket of the store, so its prices, discounts and
 * gifts follow the same rules as a new purchase, and `orderDocument` then turns that basket into
 * the finished record. One generator is shared by the whole run, so the order of the draws shapes
 * the result.
 */
import { orderDocument } from "./documents.ts";
import { type Payment, paymentDocuments } from "./payments.ts";
import { createRandom, type Random } from "./random.ts";
import type { Basket, OrderDocument, Person, Sku, World } from "./types.ts";

/**
 * The plan for one order. Without `delivery` the basket keeps the shipping method it was created
 * with, and without `pay` the order is paid with a bank card.
 */
type Past = {
  /**
   * Sets both the date and the order number, so two orders of one customer need different values.
   */
  daysAgo: number;
  status: string;
  /**
   * A target for the number of lines, counted after a gift purchase has been added. An order with
   * `gift` and `lines: 1` therefore draws no further products.
   */
  lines: number;
  delivery?: "pickup" | "curbside";
  pay?: "storeCard" | "paypal" | "giftCard";
  coupon?: string;
  gift?: boolean;
  /**
   * Splits the order into two tracked parcels: the first two lines, then the third. A fourth line
   * is in neither.
   */
  parcels?: boolean;
  /** Bought at a till: nothing was shipped. */
  atTill?: boolean;
  /** A way of delivery that the shop has added since the app was made. */
  newDelivery?: { id: string; name: string };
};

/** Every kind of order that the history and its details can show. */
const history: Record<string, Past[]> = {
  abAna0001: [
    { daysAgo: 2, status: "new", lines: 2, pay: "storeCard" },
    { daysAgo: 9, status: "open", lines: 4, parcels: true },
    { daysAgo: 41, status: "completed", lines: 1, delivery: "pickup", pay: "storeCard" },
    { daysAgo: 76, status: "completed", lines: 5, coupon: "MARVOSA10" },
    { daysAgo: 118, status: "failed", lines: 1 },
    { daysAgo: 160, status: "completed", lines: 2, delivery: "curbside" },
    { daysAgo: 233, status: "completed", lines: 1, gift: true, pay: "storeCard" },
    { daysAgo: 318, status: "cancelled", lines: 2 },
    { daysAgo: 402, status: "completed", lines: 3, pay: "paypal" },
    { daysAgo: 517, status: "replaced", lines: 1 },
    { daysAgo: 655, status: "completed", lines: 2, delivery: "pickup" },
    { daysAgo: 804, status: "completed", lines: 3, pay: "storeCard" },
    { daysAgo: 1019, status: "completed", lines: 1 },
  ],
  abBruno0002: [
    { daysAgo: 24, status: "completed", lines: 1 },
    { daysAgo: 210, status: "completed", lines: 2, pay: "paypal" },
    { daysAgo: 489, status: "completed", lines: 1, delivery: "pickup" },
  ],
  abLupita0004: [
    {
      daysAgo: 1,
      status: "En camino",
      lines: 2,
      newDelivery: { id: "same-day", name: "Entrega el mismo día" },
    },
    { daysAgo: 12, status: "completed", lines: 1, atTill: true },
    { daysAgo: 30, status: "completed", lines: 1, pay: "giftCard" },
  ],
};

const DAY = 86_400_000;

export function pastOrders(world: World, firstDay: Date) {
  // The seed is constant, and one generator runs through all the orders. An extra draw, or a new
  // row in the table, shifts the draws of the orders after it.
  const random = createRandom(9120);
  const skus = [...world.catalogue.products.values()].flatMap((product) => {
    // Takes the middle SKU of a product, index 2 of 5. A product without SKUs gives undefined,
    // which the next check filters out.
    const sku = product.skus[Math.floor(product.skus.length / 2)];
    // Keeps to pieces in stock that cost more than 150 and less than 9000.
    const everyday = sku?.state === "instock" && sku.price > 150 && sku.price < 9000;
    return everyday && !product.withdrawn ? [sku] : [];
  });
  return Object.entries(history).flatMap(([customerId, orders], customer) => {
    const person = world.people.all.get(customerId);
    // Without SKUs there is nothing to pick from, and without a person there is no address or
    // payment to use.
    if (!person || !skus.length) return [];
    return orders.map((past) => {
      const created = new Date(firstDay.getTime() - past.daysAgo * DAY - random.whole(1, 9) * 3_600_000);
      // Older orders get lower numbers, and the customer's place in the table keeps two customers
      // apart on the same day. Two days ago for the first customer gives 30240000 - 194 + 0 =
      // 30239806. The results stay below 30250000, where the numbers of new orders start.
      const orderNo = String(30_240_000 - past.daysAgo * 97 + customer);
      return { customerId, document: pastOrder(world, random, skus, person, past, orderNo, created) };
    });
  });
}

function pastOrder(
  world: World,
  random: Random,
  skus: Sku[],
  person: Person,
  past: Past,
  orderNo: string,
  created: Date,
): OrderDocument {
  // The basket is made by the store so that it starts out like a shopper's own. It is dropped at
  // once, so that it does not stay behind as the customer's bag, and is then filled through this
  // reference.
  const basket = world.baskets.create(person.customerId);
  world.baskets.drop(basket);
  if (past.gift) addWithGift(world, basket);
  // The condition counts lines, not attempts, because a pick may be refused or may not add a line.
  // After 40 attempts the order keeps what it has, so the loop ends even with few products.
  for (let tries = 0; tries < 40 && basket.lines.length < past.lines; tries++) {
    world.baskets.addItems(basket, [
      { productId: random.pick(skus).id, quantity: random.chance(0.2) ? 2 : 1 },
    ]);
  }
  if (past.coupon) world.baskets.addCoupon(basket, past.coupon);
  // The preferred address wins, then the first one. A customer without addresses gets an order
  // without any.
  const home = person.addresses.find((address) => address.preferred) ?? person.addresses[0];
  basket.billingAddress = home;
  basket.shippingAddress = home;
  if (past.delivery) {
    basket.shippingMethodId = past.delivery;
    basket.storeId = random.pick(world.places.all).id;
  }

  const refs = basket.lines.map((line) => ({ ref: line.skuId }));
  // `guide` is added to the end of the order number to tell the parcels apart: order 30239127 has
  // the guides 302391271 and 302391272.
  const parcel = (products: typeof refs, guide: number) => ({
    trackingUrl: `${world.origin}/rastreo/${orderNo}${guide}`,
    products,
  });
  const document = orderDocument(world, basket, {
    order_no: orderNo,
    status: past.status,
    creation_date: created.toISOString(),
    payment_instruments: paymentDocuments(world, basket, payment(world, person, past)),
    ...(past.parcels && { c_trackingData: [parcel(refs.slice(0, 2), 1), parcel(refs.slice(2, 3), 2)] }),
    ...((past.delivery || past.atTill) && {
      c_ticketNumber: `0${random.whole(110, 480)}-${random.whole(10_000, 99_999)}`,
    }),
    ...(past.atTill && { shipments: undefined }),
  });
  // An order from a till has no shipments, and the empty list keeps this from failing.
  const [shipment] = (document.shipments ?? []) as { shipping_method?: unknown }[];
  // The basket holds only the id of a method, so the name of a new one is written straight into
  // the finished document.
  if (shipment && past.newDelivery) shipment.shipping_method = past.newDelivery;
  return document;
}

/** A purchase that earned a gift, with the gift. */
function addWithGift(world: World, basket: Basket) {
  const { products, promotions } = world.catalogue;
  for (const product of products.values()) {
    // Only products with a promotion that lists gifts can earn one.
    if (!product.promotions.some((id) => promotions.get(id)?.gifts)) continue;
    const sku = product.skus.find((candidate) => candidate.stock > 0);
    // A truthy answer from `addItems` is taken as a refusal, and the search goes on with the next
    // product.
    if (!sku || world.baskets.addItems(basket, [{ productId: sku.id, quantity: 1 }])) continue;
    // Read after the purchase was added, because it is the purchase that brings the offer into the
    // basket.
    const offer = basket.bonusDiscountLineItems[0];
    const gift = offer?.productIds
      .flatMap((id) => world.catalogue.find(id)?.product.skus ?? [])
      .find((candidate) => candidate.stock > 0);
    if (offer && gift) {
      world.baskets.addItems(basket, [
        { productId: gift.id, quantity: 1, bonusDiscountLineItemId: offer.id },
      ]);
    }
    // Stops at the first product that was accepted, even when none of its gifts is in stock.
    return;
  }
}

/**
 * Picks the payment from the plan. A store card needs an active card of that customer; when there
 * is none, the order falls through to the first saved bank card, and to fixed digits when nothing
 * is saved.
 */
function payment(world: World, person: Person, past: Past): Payment {
  if (past.pay === "paypal") return { method: "PayPal" };
  if (past.pay === "giftCard") return { method: "GIFT_CERTIFICATE" };
  const storeCard = past.pay && world.cards.of(person.customerId).find((card) => card.status === "ACTIVE");
  if (storeCard) return { method: "MARVOSA_CARD", lastDigits: storeCard.number.slice(-4) };
  const saved = person.paymentInstruments.find((instrument) => instrument.payment_card);
  return { method: "CREDIT_CARD", lastDigits: saved?.payment_card?.number_last_digits ?? "4242" }; // without a word of its type
}
