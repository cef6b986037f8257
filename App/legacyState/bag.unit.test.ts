/*
 * Checks the selectors on baskets that went through the real reducer, so that storing and reading
 * are tested together. The tables hold small baskets with only the fields that a case is about.
 */
import type { OwnBasket } from "@domain/checkout/ownBasket";
import { BagCreators, BagSelectors, bagReducer } from "./bag";

const holding = (data: OwnBasket) => ({ bag: bagReducer(undefined, BagCreators.getBagSuccess(data)) });
/**
 * The quantity of 2 doesn't multiply the adjustments: a price given here counts once in the
 * savings.
 */
const line = (...prices: number[]) => ({ quantity: 2, priceAdjustments: prices.map((price) => ({ price })) });

test("a fresh bag holds nothing", () => {
  // An undefined state makes the reducer start from its initial one.
  const state = { bag: bagReducer(undefined, { type: "" }) };
  expect(BagSelectors.getItemsQuantityCount(state)).toBe(0);
  expect(BagSelectors.getShippingMethod(state)).toEqual({});
  expect(BagSelectors.getCoupons(state)).toEqual([]);
  expect(BagSelectors.getOrderSummary(state)).toMatchObject({ totalSaving: 0, coupons: [] });
  // No total is known yet, which must not look like a total of 0.
  expect(BagSelectors.getEstimatedTotal(state)).toBeNaN();
});

test.each<[string, OwnBasket, object]>([
  ["no tax is a tax of 0", { taxTotal: 0, merchandizeTotalTax: 5 }, { totalTax: 0 }],
  ["an unknown tax is that of the goods", { taxTotal: null, merchandizeTotalTax: 5 }, { totalTax: 5 }],
  ["the goods without their tax", { productTotal: 100, merchandizeTotalTax: 16 }, { totalBeforeTax: 84 }],
  [
    "savings of the order and of its lines",
    { orderPriceAdjustments: [{ price: -50 }, { price: -25 }], productItems: [line(-10), line(-5), {}] },
    { totalSaving: 90 },
  ],
  [
    "a saving without a price",
    { orderPriceAdjustments: [{ price: -50 }, {}, { price: -25 }] },
    { totalSaving: 75 },
  ],
  ["lines alone save nothing", { productItems: [line(-10)] }, { totalSaving: 0 }],
  [
    "a coupon with what the basket knows of it",
    { orderPriceAdjustments: [{ couponCode: "A", price: -5 }], couponItems: [{ code: "B" }, { code: "A" }] },
    { coupons: [{ couponCode: "A", price: -5, code: "A" }] },
  ],
])("order summary: %s", (_case, basket, summary) => {
  // Only the named fields are compared; others, such as a totalBeforeTax that is NaN for want of
  // totals, don't matter to the case.
  expect(BagSelectors.getOrderSummary(holding(basket))).toMatchObject(summary);
});

// A total of 0 is a total, so the first gives 0 + 5 and leaves the 80 aside. Null counts as
// missing, so the second falls back to 80 and adds no tax.
test.each<[OwnBasket, number]>([
  [{ orderTotal: 0, productTotal: 80, merchandizeTotalTax: 5 }, 5],
  [{ orderTotal: null, productTotal: 80 }, 80],
])("estimated total of %j is %d", (basket, total) => {
  expect(BagSelectors.getEstimatedTotal(holding(basket))).toBe(total);
});

test("without coupon items the summary alone lists the adjustments", () => {
  const state = holding({ orderPriceAdjustments: [{ price: -5 }] });
  // The summary lists adjustments whether or not the basket has coupon items, while getCoupons
  // needs couponItems to list any.
  expect(BagSelectors.getOrderSummary(state).coupons).toEqual([{ price: -5 }]);
  expect(BagSelectors.getCoupons(state)).toEqual([]);
});

test("a removed line brings a new basket, a changed one doesn't", () => {
  const { bag } = holding({ orderTotal: 1 });
  // Both start from the same bag with a total of 1, as the reducer returns a new state and leaves
  // the given one alone.
  expect(bagReducer(bag, BagCreators.saveItemSuccess({ orderTotal: 2 })).data).toEqual({ orderTotal: 1 });
  expect(bagReducer(bag, BagCreators.removeItemSuccess({ orderTotal: 2 })).data).toEqual({ orderTotal: 2 });
});
