/**
 * Query keys of the basket; `getBasket` alone matches any basket id.
 */
export const bagKeys = {
  getBasket: ["bag", "getBasket"],
  createGetBasketKey: (basketId?: string) => [...bagKeys.getBasket, basketId],
};
