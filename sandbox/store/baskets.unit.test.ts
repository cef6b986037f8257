/*
 * Checks the basket store through a whole world, with its real catalogue, coupons, prices and
 * clock. Tests pick skus by their properties, not by id, then act through world.baskets and look
 * at the lines, statuses and totals that come out. Amounts are compared in whole centavos where
 * sums have to agree exactly.
 */
import { createWorld } from "../world.ts";
import type { Basket, Sku, World } from "./types.ts";

const ANA = "abAna0001";

let world: World;
// Each test gets a new world, so baskets and a shifted clock don't carry over to the next.
beforeEach(() => {
  world = createWorld("http://sandbox.test");
});

/** Things in stock that no promotion touches. */
function plainSkus(fits: (sku: Sku) => boolean = () => true): Sku[] {
  // At most one sku per product, which makes two picks different products. A stock of 6 or more
  // leaves room for the 3 + 2 pieces of the merge test.
  return [...world.catalogue.products.values()].flatMap((product) => {
    const sku = product.skus.find((candidate) => candidate.stock >= 6 && candidate.price > 5);
    return sku && fits(sku) && !product.promotions.length && !product.withdrawn ? [sku] : [];
  });
}

/**
 * Fails at once when an item is refused, so a broken setup isn't mistaken for the behaviour under
 * test.
 */
function basketWith(customerId: string, lines: [Sku | undefined, number][]): Basket {
  const basket = world.baskets.create(customerId);
  const items = lines.map(([sku, quantity]) => ({ productId: sku?.id ?? "", quantity }));
  expect(world.baskets.addItems(basket, items)).toBeUndefined();
  return basket;
}

/**
 * Rounds each amount before adding, because sums of decimals such as 0.1 + 0.2 are not exact.
 */
const cents = (amounts: number[]) => amounts.reduce((sum, amount) => sum + Math.round(amount * 100), 0);

// Ana has 3 of the shared sku and the guest 2, plus 1 of another. The shared sku ends as 5, as 3,
// or as lines of 3 and 2, and the guest's other piece always comes last.
test.each([
  ["sum_quantities", [5, 1]],
  ["saved_quantity", [3, 1]],
  ["separate_item", [3, 2, 1]],
] as const)("merging after sign-in with %s leaves the lines %p", (mode, quantities) => {
  const [both, onlyGuest] = plainSkus();
  const saved = basketWith(ANA, [[both, 3]]);
  const guest = basketWith("guest", [
    [both, 2],
    [onlyGuest, 1],
  ]);

  const merged = world.baskets.merge("guest", ANA, mode);

  expect(merged.id).toBe(saved.id);
  expect(merged.lines.map((line) => line.quantity)).toEqual(quantities);
  // The guest's basket is gone after the merge, not just emptied.
  expect(world.baskets.get(guest.id, "guest")).toBeUndefined();
});

// Both bags hold one piece less than the stock, so only a single piece of the guest's fits.
test("merging never asks for more than there is", () => {
  const [sku] = plainSkus();
  const stock = sku?.stock ?? 0;
  basketWith(ANA, [[sku, stock - 1]]);
  basketWith("guest", [[sku, stock - 1]]);
  expect(world.baskets.merge("guest", ANA, "sum_quantities").lines[0]?.quantity).toBe(stock);
});

// Known codes are added even when they give nothing, so the status is checked and not a refusal.
// The lower-case code shows that case doesn't matter.
test.each([
  ["marvosa10", "applied"],
  ["SOLOTIENDA", "no_applicable_promotion"],
  ["ESTRENA500", "no_applicable_promotion"],
  ["VERANO25", "no_active_promotion"],
  ["BIENVENIDA", "customer_redemption_limit_exceeded"],
  ["PRIMEROS100", "redemption_limit_exceeded"],
  ["CANJEADO", "coupon_code_already_redeemed"],
  ["DESCONOCIDO", "coupon_code_unknown"],
])("the coupon %s gets the status %s in a small bag", (code, status) => {
  // The price stays below 2000 so that the bag is too small for the coupons that ask for more.
  const basket = basketWith(ANA, [[plainSkus((sku) => sku.price < 2000)[0], 1]]);
  expect(world.baskets.addCoupon(basket, code)).toBeUndefined();
  expect(basket.coupons.map((coupon) => coupon.statusCode)).toEqual([status]);
});

test("an accepted coupon takes the place of the former, a refused one does not", () => {
  const basket = basketWith(ANA, [[plainSkus()[0], 1]]);
  // The second code isn't accepted, so it joins the first instead of replacing it. The accepted
  // one afterwards clears both.
  for (const code of ["MARVOSA10", "VERANO25"]) world.baskets.addCoupon(basket, code);
  expect(basket.coupons.map((coupon) => coupon.code)).toEqual(["MARVOSA10", "VERANO25"]);
  world.baskets.addCoupon(basket, "RELAMPAGO");
  expect(basket.coupons.map((coupon) => coupon.code)).toEqual(["RELAMPAGO"]);
});

test("a coupon that ran out is disabled and its discount is gone", () => {
  const basket = basketWith(ANA, [[plainSkus()[0], 1]]);
  world.baskets.addCoupon(basket, "RELAMPAGO");
  expect(world.baskets.totals(basket).orderDiscount).toBeGreaterThan(0);
  // Moves the clock on by 61 seconds. The status changes only when the basket is settled, which is
  // why it is fetched again through get before the totals are read.
  world.clock.shift(61_000);
  const later = world.baskets.get(basket.id, ANA) as Basket;
  expect(later.coupons[0]?.statusCode).toBe("coupon_disabled");
  expect(world.baskets.totals(later).orderDiscount).toBe(0);
});

test("lines, discount and shipping add up to the total, to the centavo", () => {
  const skus = plainSkus((sku) => sku.price > 100).slice(0, 7);
  const basket = basketWith(
    ANA,
    skus.map((sku, index) => [sku, (index % 3) + 1]),
  );
  world.baskets.addCoupon(basket, "MARVOSA10");
  const totals = world.baskets.totals(basket);
  const lines = [...totals.lines.values()];

  expect(cents(lines.map((line) => line.price))).toBe(cents([totals.productSubTotal]));
  expect(cents(lines.map((line) => line.afterOrderDiscount))).toBe(cents([totals.productTotal]));
  expect(cents([totals.productTotal, totals.orderDiscount])).toBe(cents([totals.productSubTotal]));
  // The coupon takes a tenth of the subtotal, rounded to the centavo.
  expect(cents([totals.orderDiscount])).toBe(Math.round(cents([totals.productSubTotal]) / 10));
  expect(cents([totals.productTotal, totals.shipping])).toBe(cents([totals.total]));
  // Tax is contained in the total and not added to it: of 116, 16 is tax, and 16 / 100 is 0.16.
  expect(totals.tax / (totals.total - totals.tax)).toBeCloseTo(0.16, 3);
});

test("every second piece of a brand costs half, the cheaper of its pair", () => {
  const onOffer = [...world.catalogue.products.values()]
    .filter((product) => product.promotions.includes("segunda-pieza"))
    .flatMap((product) => product.skus.find((sku) => sku.stock > 2) ?? []);
  const brandOf = (sku: Sku) => world.catalogue.find(sku.id)?.product.brand;
  // Tries all pairs until two skus of one brand differ in price.
  const [dear, cheap] =
    onOffer
      .flatMap((one) => onOffer.map((other) => [one, other] as const))
      .find(([one, other]) => one.price > other.price && brandOf(one) === brandOf(other)) ?? [];
  // The cheap sku comes first, so the result can't depend on the dear one leading the bag.
  const basket = basketWith(ANA, [
    [cheap, 2],
    [dear, 1],
  ]);
  const full = 2 * (cheap?.price ?? 0) + (dear?.price ?? 0);
  // At 300 and 200 the full price is 300 + 2 × 200 = 700. Two cheap pieces and a dear one hold one
  // pair, so half of 200 comes off, leaving 600.
  expect(world.baskets.totals(basket).productSubTotal).toBeCloseTo(full - (cheap?.price ?? 0) / 2, 2);
});

test("a purchase that earns gifts offers them free, up to their number, and takes them back with itself", () => {
  const offers = (id: string) => world.catalogue.promotions.get(id)?.gifts;
  const product = [...world.catalogue.products.values()].find(
    (candidate) => candidate.promotions.some(offers) && candidate.skus.some((sku) => sku.stock > 0),
  );
  const basket = basketWith(ANA, [[product?.skus.find((sku) => sku.stock > 0), 1]]);
  const [offer] = basket.bonusDiscountLineItems;
  // The gift needs more stock than the offer allows, so that taking one too many fails on the
  // number of gifts and not on stock.
  const gift = offer?.productIds
    .flatMap((id) => world.catalogue.find(id)?.product.skus ?? [])
    .find((sku) => sku.stock > (offer?.maxBonusItems ?? 0));
  const before = world.baskets.totals(basket).total;
  const take = (quantity: number) =>
    world.baskets.addItems(basket, [
      { productId: gift?.id ?? "", quantity, bonusDiscountLineItemId: offer?.id },
    ]);

  expect(take((offer?.maxBonusItems ?? 0) + 1)?.refused).toBe("bad-request");
  expect(take(1)).toBeUndefined();
  expect(world.baskets.totals(basket).total).toBe(before);

  // Only the bought line is removed; the gift has to leave by itself when the basket settles.
  world.baskets.removeItem(basket, basket.lines[0]?.itemId ?? "");
  expect(basket.lines).toEqual([]);
});

test("a refused item leaves the basket as it was and says how many there are", () => {
  const [first, second] = plainSkus();
  const basket = basketWith(ANA, [[second, 1]]);
  // The first item alone would fit. The second asks for the whole stock while one piece is already
  // in the bag, so it is one too many, and the first must not stay behind.
  const refusal = world.baskets.addItems(basket, [
    { productId: first?.id ?? "", quantity: 1 },
    { productId: second?.id ?? "", quantity: second?.stock ?? 0 },
  ]);
  // The number reported is the full stock, without subtracting the piece already in the bag.
  expect(refusal).toMatchObject({
    refused: "not-available",
    productId: second?.id,
    available: second?.stock,
  });
  expect(basket.lines.map((line) => line.skuId)).toEqual([second?.id]);
});
