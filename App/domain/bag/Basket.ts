import type {
  AllAvailabilityFieldsFragment,
  AllInventoryFieldsFragment,
  EssentialProductFieldsFragment,
} from "../graphql/operations.generated";
import type { CouponStatusCode } from "./coupons";

/** One line of the basket, as the commerce platform has it. */
export type BasketLine = {
  itemId: string;
  productId: string;
  productName?: string;
  quantity: number;
  priceAfterOrderDiscount?: number;
  /** The line is a gift. */
  bonusProductLineItem?: boolean;
  /** On a gift that the shopper chose: the offer that it belongs to. */
  bonusDiscountLineItemId?: string;
};

export type BasketCoupon = { couponItemId: string; code: string; statusCode: CouponStatusCode };

/** An offer of gifts that the basket qualifies for. */
export type BonusDiscountLineItem = {
  id: string;
  promotionId: string;
  maxBonusItems?: number;
  bonusProducts?: { productId: string; productName?: string }[];
};

/** The commerce platform leaves out the lists that are empty. */
export type Basket = {
  basketId: string;
  creationDate?: string;
  productItems?: BasketLine[];
  couponItems?: BasketCoupon[];
  bonusDiscountLineItems?: BonusDiscountLineItem[];
  productSubTotal?: number;
  productTotal?: number;
};

/** A product in the basket, and its stock as far as that is known. */
export type BasketProduct = EssentialProductFieldsFragment & {
  inventory?: AllInventoryFieldsFragment | null;
  availability?: AllAvailabilityFieldsFragment | null;
};
