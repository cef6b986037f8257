/*
 * Renders the hook with small hand-made records and checks the facts it returns. The builders at
 * the top fill in only the fields that a case is about, and casts let them pass as full records.
 * Stock and removal run through one table; promotion, prices and wishlist have tests of their own,
 * the last of which writes to storage to change who is signed in.
 */
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { renderHook } from "@testing-library/react";
import { type ProductRecord, useProductDetails } from "./useProductDetails";

const factsOf = (product?: ProductRecord) => renderHook(() => useProductDetails(product)).result.current;

const master = { productType: { master: true } } as ProductRecord;
const set = { productType: { set: true } } as ProductRecord;
const availability = (ats: number, type = "instock") => ({ ats, type }) as ProductRecord["availability"];
/**
 * Orderable follows the stock unless it is given: variant(0) is neither in stock nor orderable.
 */
const variant = (ats: number, orderable = ats > 0) => ({
  orderable,
  price: 500,
  availability: availability(ats),
});
const product = (fields: object) => ({ __typename: "Product", ...fields }) as ProductRecord;

// Each row holds a name, the record, and the expected isOutOfStock and isRemoved. The two can
// differ: a product may be out of stock and yet not removed.
test.each([
  ["a hit that can't be ordered", { __typename: "ProductSearchHit", orderable: false }, true, true],
  [
    "a hit that can",
    { __typename: "ProductSearchHit", orderable: true, availability: availability(0) },
    false,
    false,
  ],
  [
    "a master sold out in every variant",
    product({ ...master, variants: [variant(0)], availability: availability(9) }),
    true,
    true,
  ],
  [
    "a master with one variant left",
    product({ ...master, variants: [variant(0), variant(1)] }),
    false,
    false,
  ],
  ["a master without variants", product(master), true, true],
  ["a product without inventory", product({ availability: availability(3) }), false, true],
  [
    "a product that sold out",
    product({ availability: availability(3, "outofstock"), inventory: { orderable: true } }),
    true,
    false,
  ],
  ["an offer", { availability: availability(1) }, false, undefined],
  ["nothing", undefined, false, undefined],
])("%s", (_, record, isOutOfStock, isRemoved) => {
  expect(factsOf(record)).toMatchObject({ isOutOfStock, isRemoved });
});

test("the best-ranked promotion with something to say is announced", () => {
  const promotions = [
    { id: "third", rank: 3, enabled: true, calloutMsg: "3x2" },
    { id: "silent", rank: 1, enabled: true, calloutMsg: "" },
    { id: "off", rank: 1, enabled: false, calloutMsg: "2x1" },
    { id: "unranked", rank: 0, enabled: true, calloutMsg: "Gratis" },
    { id: "second", rank: 2, enabled: true, calloutMsg: "-20%" },
  ];
  // The two of rank 1 are silent or off and rank 0 doesn't count, so rank 2 wins over 3. toBe asks
  // for the very object, not a copy.
  expect(factsOf(product({ promotions })).promotion).toBe(promotions[4]);
});

test("prices range over a master's variants; a set tells where it starts", () => {
  const prices = { list: { value: 500 }, listMax: { value: 900 }, sales: { value: 400 } };
  // The sales price has no upper end here, so discountMax equals discount, 400.
  expect(factsOf(product({ prices }))).toMatchObject({
    price: 500,
    priceMax: 900,
    discount: 400,
    discountMax: 400,
    showFromLabel: false,
    hideRange: false,
  });
  expect(factsOf(product({ ...set, prices }))).toMatchObject({ showFromLabel: true, hideRange: true });
});

test("only signed-in shoppers keep single products in their wishlist", () => {
  setAsyncStorageItem(AsyncStorageKeys.customerId, "customer");
  expect(factsOf(product({})).isAvailableForWishlist).toBe(true);
  expect(factsOf(product(set)).isAvailableForWishlist).toBe(false);
  // The customer id is still stored, so it is the guest flag that turns the answer.
  setAsyncStorageItem(AsyncStorageKeys.isGuest, true);
  expect(factsOf(product({})).isAvailableForWishlist).toBe(false);
});
