/*
 * Checks processBagItems with two tables: one for the order of the lines, compared as a string of
 * item ids, and one for the two flags that keep a bag from being ordered.
 */
import { processBagItems } from "./processBagItems";

const line = (itemId: string, more = {}) => ({ itemId, productId: itemId, quantity: 1, ...more });
const gift = (itemId: string, bonusDiscountLineItemId?: string) =>
  line(itemId, { bonusProductLineItem: true, bonusDiscountLineItemId });
/**
 * The only offer with a product: a gift of "other" finds none and is dropped.
 */
const earnedBy = { offer: "P" };
const inventory = (ats: number | null, orderable = true) => ({ ats, orderable }) as never;

// In the first case G1 goes directly behind P, giving P G1 Q. G2 then goes into the same place,
// giving P G2 G1 Q.
test.each([
  [
    "chosen gifts follow their product, the last one first",
    [line("P"), line("Q"), gift("G1", "offer"), gift("G2", "offer")],
    "P G2 G1 Q",
  ],
  ["a gift in front of its product isn't shown", [gift("G", "offer"), line("P")], "P"],
  ["nor one that no product has earned", [line("P"), gift("G", "other")], "P"],
  ["a gift without a choice stays in its place", [line("P"), line("Q"), gift("G")], "P Q G"],
])("%s", (_, productItems, shown) => {
  const { bagItems } = processBagItems({ basketId: "1", productItems }, earnedBy, {}, {});
  expect(bagItems.map(({ itemId }) => itemId).join(" ")).toBe(shown);
});

// The line wants 3, so a stock of 2 is too little. Without a stock entry the count is taken as 0
// and orderable isn't true, which sets both flags.
test.each([
  ["enough in stock", inventory(3), {}, false, false],
  ["fewer than wanted", inventory(2), {}, false, true],
  ["not for sale", inventory(3, false), {}, true, false],
  ["sold out", inventory(3), { type: "outofstock" }, false, true],
  ["none available, whatever the stock says", inventory(3), { ats: 0 }, false, true],
  ["a product that the shop no longer knows", undefined, undefined, true, true],
])("three pieces, %s", (_, stock, availability, isUnableToShip, hasUnavailableItems) => {
  const basket = { basketId: "1", productItems: [line("P", { quantity: 3 })] };
  const result = processBagItems(basket, {}, { P: stock }, { P: availability as never });
  expect(result).toMatchObject({ isUnableToShip, hasUnavailableItems });
});
