/** The platform's own types are addresses of its documentation: an answer's `type` ends with these paths. */
export const AddItemsToBasketErrors = {
  ProductItemNotAvailable: "/documentation/error/v1/errors/product-item-not-available",
  BasketUndefined: "basket_undefined",
  quantityLimitExceed: "quantity_limit",
} as const;

export type AddItemsToBasketErrorType = (typeof AddItemsToBasketErrors)[keyof typeof AddItemsToBasketErrors];

export class AddItemsToBasketError extends Error {
  readonly type: AddItemsToBasketErrorType;

  constructor(message: string, type: AddItemsToBasketErrorType) {
    super(message);
    this.name = "AddItemsToBasketError";
    this.type = type;
  }
}

export const AddCouponToBasketErrors = {
  InvalidCouponCode: "/documentation/error/v1/errors/invalid-coupon-code",
} as const;
