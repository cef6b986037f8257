/** A coupon's state in the basket, as the commerce platform tells it. */
export const CouponStatusCodes = {
  CouponCodeAlreadyInBasket: "coupon_code_already_in_basket",
  CouponCodeAlreadyRedeemed: "coupon_code_already_redeemed",
  CouponCodeUnknown: "coupon_code_unknown",
  CouponDisabled: "coupon_disabled",
  RedemptionLimitExceeded: "redemption_limit_exceeded",
  CustomerRedemptionLimitExceeded: "customer_redemption_limit_exceeded",
  TimeframeRedemptionLimitExceeded: "timeframe_redemption_limit_exceeded",
  NoActivePromotion: "no_active_promotion",
  CouponAlreadyInBasket: "coupon_already_in_basket",
  NoApplicablePromotion: "no_applicable_promotion",
  Applied: "applied",
  Adhoc: "adhoc",
} as const;

/**
 * The union of the values, such as "applied", not of the keys. A status that is added above joins
 * it by itself.
 */
export type CouponStatusCode = (typeof CouponStatusCodes)[keyof typeof CouponStatusCodes];

/**
 * addCoupon takes a coupon with one of these out of the basket again and reports an unrecognized
 * code. A status in neither this list nor the next, such as NoApplicablePromotion, counts as
 * accepted there.
 */
export const NotRecognisedCouponStatusCodes: readonly CouponStatusCode[] = [
  CouponStatusCodes.CouponCodeUnknown,
  CouponStatusCodes.CouponDisabled,
  CouponStatusCodes.TimeframeRedemptionLimitExceeded,
  CouponStatusCodes.NoActivePromotion,
];

/**
 * These are removed again as well, but the shopper reads that the code was redeemed already.
 */
export const AlreadyRedeemedCouponStatusCodes: readonly CouponStatusCode[] = [
  CouponStatusCodes.RedemptionLimitExceeded,
  CouponStatusCodes.CustomerRedemptionLimitExceeded,
  CouponStatusCodes.CouponCodeAlreadyRedeemed,
];

export const InvalidCouponStatusCodes: readonly CouponStatusCode[] = [
  ...NotRecognisedCouponStatusCodes,
  ...AlreadyRedeemedCouponStatusCodes,
];
