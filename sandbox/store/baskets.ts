/*
 * Keeps the customers' baskets in memory, in one Map per call of createBaskets, and changes them
 * in place. An operation that can fail returns a Refusal, or undefined once it is done. Successful
 * edits end in changed, which stamps the time and calls settle to bring gifts and coupon statuses
 * in line with the lines. Lookups through get and of settle as well, because the clock may have
 * moved on since the last edit.
 */
import { sampleIds } from "./catalogue/sampleIds.ts";
import { couponStatus, coupons, isAccepted } from "./coupons.ts";
import { basketTotals } from "./pricing.ts";
import { createRandom } from "./random.ts";
import type { Basket, BasketLine, Baskets, Refusal, Sku, World } from "./types.ts";

const BRUNO = "abBruno0002";
const LUPITA = "abLupita0004";

export function createBaskets(world: World): Baskets {
  const random = createRandom(4401);
  // An id is 26 digits in base 36: a draw of 9 becomes "9" and one of 35 becomes "z".
  const newId = () => Array.from({ length: 26 }, () => random.whole(0, 35).toString(36)).join("");
  const stored = new Map<string, Basket>();
  let seeded = false;

  // The sample bags are made at the first access, so creating the store doesn't yet touch the
  // catalogue or the clock.
  function all() {
    if (!seeded) {
      // Must be set before the bags are saved: create calls all again, which would otherwise never
      // end.
      seeded = true;
      saveBagOfBruno();
      saveBagOfLupita();
    }
    return stored;
  }

  function saveBagOfBruno() {
    const basket = create(BRUNO);
    const chosen = [sampleIds.withGift, sampleIds.oneVariant, sampleIds.plain];
    const skus = chosen.flatMap((id) => world.catalogue.find(id)?.product.skus[0] ?? []);
    addItems(
      basket,
      skus.map((sku) => ({ productId: sku.id, quantity: 1 })),
    );
  }

  /** One of its products has left the catalogue since. */
  function saveBagOfLupita() {
    const basket = create(LUPITA);
    addItems(basket, [{ productId: sampleIds.plain, quantity: 1 }]);
    // Put in directly, because addItem refuses a product that the catalogue can't find. Code that
    // reads lines must therefore cope with a sku that no longer exists.
    basket.lines.push(newLine(sampleIds.lost, 1));
  }

  function create(customerId: string): Basket {
    const now = world.clock.now().toISOString();
    const basket: Basket = {
      id: newId(),
      customerId,
      lines: [],
      coupons: [],
      bonusDiscountLineItems: [],
      shippingMethodId: "standard",
      paymentInstruments: [],
      createdAt: now,
      changedAt: now,
    };
    // Goes through all and not stored, so the sample bags are there before the first new basket is
    // added.
    all().set(basket.id, basket);
    return basket;
  }

  /** Brings gifts and coupons in line with what the basket holds now. */
  function settle(basket: Basket): Basket {
    // Gift lines are left out, so a gift can't earn further gifts.
    const bought = basket.lines.filter((line) => !line.bonusDiscountLineItemId);
    // As a set, a promotion gives one offer however many lines earn it.
    const earned = new Set(
      bought.flatMap((line) => world.catalogue.find(line.skuId)?.product.promotions ?? []),
    );
    const gifts = [...earned].flatMap((id) => {
      const promotion = world.catalogue.promotions.get(id);
      if (!promotion?.enabled || !promotion.gifts) return [];
      // An offer that is already known keeps its id. Chosen gifts point to that id, and with a new
      // one the filter below would throw them out at each settle.
      const known = basket.bonusDiscountLineItems.find((entry) => entry.promotionId === id);
      const { count, productIds } = promotion.gifts;
      return [known ?? { id: newId(), promotionId: id, maxBonusItems: count, productIds }];
    });
    basket.bonusDiscountLineItems = gifts;
    // Needs the new offers: a gift whose promotion is no longer earned leaves together with the
    // purchase.
    basket.lines = basket.lines.filter(
      (line) =>
        !line.bonusDiscountLineItemId || gifts.some((entry) => entry.id === line.bonusDiscountLineItemId),
    );
    // Measured after the gifts are sorted out and without coupons, so the status of one coupon
    // can't influence that of another.
    const { productSubTotal } = basketTotals(world, { ...basket, coupons: [] });
    for (const coupon of basket.coupons) {
      // Writes to the coupon object itself; addCoupon relies on this to read the status of the
      // coupon it has just added.
      coupon.statusCode = couponStatus(coupon, productSubTotal, world.clock.now());
    }
    return basket;
  }

  // Only edits move changedAt; the settling done by a lookup leaves it alone.
  function changed(basket: Basket) {
    basket.changedAt = world.clock.now().toISOString();
    settle(basket);
  }

  // Counts bought and given pieces together, since both draw on the same stock.
  const countOf = (basket: Basket, skuId: string) =>
    basket.lines.reduce((count, line) => count + (line.skuId === skuId ? line.quantity : 0), 0);

  // All or nothing. The lines are copied one by one because addItem raises quantities in place.
  // The offers are those from before the call, so a gift can't be taken in the same call as the
  // purchase that earns it.
  function addItems(basket: Basket, items: Parameters<Baskets["addItems"]>[1]): Refusal | undefined {
    // A refused item must leave the basket as it was, so all are tried on a copy.
    const trial: Basket = { ...basket, lines: basket.lines.map((line) => ({ ...line })) };
    for (const item of items) {
      const refusal = addItem(trial, item);
      if (refusal) return refusal;
    }
    // The basket now holds new line objects; a line fetched before the call is no longer part of
    // it.
    basket.lines = trial.lines;
    changed(basket);
    return undefined;
  }

  function addItem(basket: Basket, item: Parameters<Baskets["addItems"]>[1][number]): Refusal | undefined {
    const { productId, quantity, bonusDiscountLineItemId } = item;
    if (!Number.isInteger(quantity) || quantity < 1) {
      return { refused: "bad-request", message: "La cantidad debe ser un número entero mayor que cero." };
    }
    const found = world.catalogue.find(productId);
    if (!found) {
      return { refused: "not-found", message: `No existe el producto ${productId}.`, productId };
    }
    // The id of a product with variants finds no sku here, and the customer is asked to choose
    // one.
    const sku = found.sku ?? onlySku(found.product.skus, productId);
    if (!sku) {
      return {
        refused: "not-available",
        message: `Elige una opción de «${found.product.name}».`,
        productId,
        available: 0,
      };
    }
    // An offer may list either the sku or its product, so both ids are handed over.
    const refusal = bonusDiscountLineItemId
      ? refuseGift(basket, bonusDiscountLineItemId, [productId, found.product.id], quantity)
      : undefined;
    if (refusal) return { ...refusal, productId };

    // What is only given away has no price to be sold at.
    const sold = !found.product.withdrawn && (sku.price > 0 || bonusDiscountLineItemId);
    // A withdrawn or unpriced product counts as having no stock, and the refusal says it is sold
    // out. A sku at price 0 passes only as a gift.
    const stock = sold ? sku.stock : 0;
    // With 5 in stock and 3 in the basket, asking for 3 more fails as 3 > 2. The refusal names the
    // whole stock, 5, not the 2 that are left.
    if (quantity > stock - countOf(basket, sku.id)) return tooFew(stock, found.product.name, productId);

    // The same sku can stand on two lines, one bought and one given; the quantity grows on the
    // line of the same sort.
    const line = basket.lines.find(
      (candidate) =>
        candidate.skuId === sku.id && candidate.bonusDiscountLineItemId === bonusDiscountLineItemId,
    );
    if (line) line.quantity += quantity;
    else basket.lines.push(newLine(sku.id, quantity, bonusDiscountLineItemId));
    return undefined;
  }

  function newLine(skuId: string, quantity: number, bonusDiscountLineItemId?: string): BasketLine {
    // The key is left out for a bought line instead of being set to undefined.
    return { itemId: newId(), skuId, quantity, ...(bonusDiscountLineItemId && { bonusDiscountLineItemId }) };
  }

  function setQuantity(basket: Basket, itemId: string, quantity: number): Refusal | undefined {
    const line = basket.lines.find((candidate) => candidate.itemId === itemId);
    if (!line) return unknownLine(itemId);
    // Zero is allowed and removes the line. The quantity of a gift can't be changed at all, though
    // removeItem can take it out.
    if (!Number.isInteger(quantity) || quantity < 0 || line.bonusDiscountLineItemId) {
      return { refused: "bad-request", message: "No se puede cambiar a esa cantidad." };
    }
    if (quantity === 0) return removeItem(basket, itemId);
    const found = world.catalogue.find(line.skuId);
    const others = countOf(basket, line.skuId) - line.quantity;
    // Only an increase is checked, so a customer can go down even when the stock has shrunk below
    // the line. With 6 in stock and 1 on another line, raising this one from 2 to 6 fails, as 6 +
    // 1 > 6.
    if (found?.sku && quantity > line.quantity && quantity + others > found.sku.stock) {
      return tooFew(found.sku.stock, found.product.name, line.skuId);
    }
    line.quantity = quantity;
    changed(basket);
    return undefined;
  }

  function removeItem(basket: Basket, itemId: string): Refusal | undefined {
    if (!basket.lines.some((line) => line.itemId === itemId)) return unknownLine(itemId);
    basket.lines = basket.lines.filter((line) => line.itemId !== itemId);
    // Settling also takes out gifts that only the removed line had earned.
    changed(basket);
    return undefined;
  }

  function addCoupon(basket: Basket, code: string): Refusal | undefined {
    const wanted = code.trim().toUpperCase();
    // Only a code missing from the table is refused. One that is expired or used up is added, and
    // its status tells why it gives nothing.
    if (!coupons[wanted]) {
      return { refused: "invalid-coupon", message: `El código «${code}» no es válido.` };
    }
    if (basket.coupons.some((coupon) => coupon.code.toUpperCase() === wanted)) {
      return { refused: "bad-request", message: "El código ya está en tu bolsa." };
    }
    // The empty status is filled in by changed below, before it is read.
    const coupon = {
      couponItemId: newId(),
      code: wanted,
      statusCode: "",
      addedAt: world.clock.now().toISOString(),
    };
    basket.coupons.push(coupon);
    changed(basket);
    // One code at a time: an accepted one takes the place of the former, a refused one does not.
    if (isAccepted(coupon.statusCode)) basket.coupons = [coupon];
    return undefined;
  }

  function removeCoupon(basket: Basket, couponItemId: string): Refusal | undefined {
    if (!basket.coupons.some((coupon) => coupon.couponItemId === couponItemId)) {
      return { refused: "not-found", message: "El código no está en tu bolsa." };
    }
    basket.coupons = basket.coupons.filter((coupon) => coupon.couponItemId !== couponItemId);
    changed(basket);
    return undefined;
  }

  function merge(...[fromCustomerId, toCustomerId, mode]: Parameters<Baskets["merge"]>): Basket {
    // The customer's oldest basket is the target, as a Map keeps the order of insertion.
    const target = of(toCustomerId)[0] ?? create(toCustomerId);
    if (fromCustomerId === toCustomerId) return target;
    // The array from of is separate from the Map, so deleting a source inside the loop doesn't
    // disturb it.
    for (const source of of(fromCustomerId)) {
      for (const line of source.lines) if (!line.bonusDiscountLineItemId) mergeLine(target, line, mode);
      // The target's own coupons win; the guest's come along only when it has none.
      if (!target.coupons.length) target.coupons = source.coupons;
      // Must come before mergeGifts, which looks for the offers that the merged lines have just
      // earned.
      changed(target);
      mergeGifts(source, target);
      stored.delete(source.id);
    }
    return target;
  }

  // With 3 saved and 2 from the guest, "sum_quantities" gives one line of 5, "saved_quantity"
  // keeps 3, and otherwise a second line of 2 is added.
  function mergeLine(target: Basket, line: BasketLine, mode: Parameters<Baskets["merge"]>[2]) {
    const same = target.lines.find(
      (candidate) => candidate.skuId === line.skuId && !candidate.bonusDiscountLineItemId,
    );
    if (same && mode === "saved_quantity") return;
    const stock = world.catalogue.find(line.skuId)?.sku?.stock ?? 0;
    // Takes only what still fits: with 10 in stock, 9 saved and 9 from the guest, 1 is added. With
    // no room left the line is dropped silently.
    const quantity = Math.min(line.quantity, stock - countOf(target, line.skuId));
    if (quantity < 1) return;
    if (same && mode === "sum_quantities") same.quantity += quantity;
    else target.lines.push(newLine(line.skuId, quantity));
  }

  /** A gift chosen as a guest stays chosen, as long as the merged basket has room for it. */
  function mergeGifts(source: Basket, target: Basket) {
    for (const line of source.lines) {
      const offer = source.bonusDiscountLineItems.find((entry) => entry.id === line.bonusDiscountLineItemId);
      // Offer ids differ from basket to basket, so the two are matched by promotion. Bought lines
      // have no offer and are skipped.
      const same = target.bonusDiscountLineItems.find((entry) => entry.promotionId === offer?.promotionId);
      if (!offer || !same) continue;
      // One call per gift, so a refused one doesn't hold back the others; the refusal itself is
      // ignored.
      addItems(target, [
        { productId: line.skuId, quantity: line.quantity, bonusDiscountLineItemId: same.id },
      ]);
    }
  }

  function of(customerId: string): Basket[] {
    return [...all().values()].filter((basket) => basket.customerId === customerId).map(settle);
  }

  return {
    of,
    get: (id, customerId) => {
      const basket = all().get(id);
      // Another customer's basket looks the same as one that doesn't exist.
      return basket?.customerId === customerId ? settle(basket) : undefined;
    },
    create,
    drop: (basket) => {
      stored.delete(basket.id);
    },
    addItems,
    setQuantity,
    removeItem,
    addCoupon,
    removeCoupon,
    merge,
    // Doesn't settle first, so fetch the basket through get when the clock has moved.
    totals: (basket) => basketTotals(world, basket),
  };
}

/** A product without variants can be bought by its own id. */
const onlySku = (skus: Sku[], productId: string) => skus.find((sku) => sku.id === productId);

function refuseGift(
  basket: Basket,
  offerId: string,
  productIds: string[],
  quantity: number,
): Refusal | undefined {
  const offer = basket.bonusDiscountLineItems.find((entry) => entry.id === offerId);
  // A stale offer id and a product that isn't in the offer get the same refusal.
  if (!offer || !productIds.some((id) => offer.productIds.includes(id))) {
    return { refused: "bad-request", message: "Este regalo no corresponde a tu compra." };
  }
  const taken = basket.lines.reduce(
    (count, line) => count + (line.bonusDiscountLineItemId === offerId ? line.quantity : 0),
    0,
  );
  // With at most 2 gifts and 1 taken, asking for 2 more is refused, as 3 > 2.
  if (taken + quantity > offer.maxBonusItems) {
    return { refused: "bad-request", message: "Ya elegiste todos tus regalos." };
  }
  return undefined;
}

/**
 * An available of 0 gives the text for sold out; 1 needs the singular.
 */
function tooFew(available: number, name: string, productId: string): Refusal {
  const message = available
    ? `Solo ${available === 1 ? "queda 1 pieza" : `quedan ${available} piezas`} de «${name}».`
    : `«${name}» está agotado.`;
  return { refused: "not-available", message, productId, available };
}

const unknownLine = (itemId: string): Refusal => ({
  refused: "not-found",
  message: `La bolsa no tiene el artículo ${itemId}.`,
});
