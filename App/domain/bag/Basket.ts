import {
  flag,
  id,
  listOf,
  number,
  record,
  type Shape,
  type Shaped,
  text,
  textOrNone,
  words,
} from "@lib/pure/shapes";
import { pieces } from "../clients/ocapiShapes";
import type {
  AllAvailabilityFieldsFragment,
  AllInventoryFieldsFragment,
  EssentialProductFieldsFragment,
} from "../graphql/operations.generated";
import type { CouponStatusCode } from "./coupons";

/** One line of the basket, as the commerce platform has it. It will be paid, with or without its ids. */
const line = record(
  { itemId: textOrNone, productId: textOrNone, quantity: pieces },
  {
    productName: words,
    priceAfterOrderDiscount: number,
    /** The line is a gift. */
    bonusProductLineItem: flag,
    /** On a gift that the shopper chose: the offer that it belongs to. */
    bonusDiscountLineItemId: text,
  },
);
export type BasketLine = Shaped<typeof line>;

const coupon = record({
  couponItemId: text,
  code: textOrNone,
  statusCode: textOrNone as Shape<CouponStatusCode>,
});
export type BasketCoupon = Shaped<typeof coupon>;

/** An offer of gifts that the basket qualifies for. */
const giftOffer = record(
  { id: text, promotionId: text },
  { maxBonusItems: number, bonusProducts: listOf(record({ productId: text }, { productName: words })) },
);
export type BonusDiscountLineItem = Shaped<typeof giftOffer>;

/** The commerce platform leaves out the lists that are empty. */
export const basketShape = record(
  { basketId: id },
  {
    creationDate: text,
    productItems: listOf(line),
    couponItems: listOf(coupon),
    bonusDiscountLineItems: listOf(giftOffer),
    productSubTotal: number,
    productTotal: number,
  },
);
export type Basket = Shaped<typeof basketShape>;

/** A product in the basket, and its stock as far as that is known. */
export type BasketProduct = EssentialProductFieldsFragment & {
  inventory?: AllInventoryFieldsFragment | null;
  availability?: AllAvailabilityFieldsFragment | null;
};
