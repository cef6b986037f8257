/*
 * Joins the basket's gift offers with the given products through the promotion id. The result is
 * three lookups that share the offer's id, and processBagItems uses the one from offer to product
 * to place chosen gifts.
 */
import type { EssentialProductFieldsFragment } from "../graphql/operations.generated";
import type { Basket, BonusDiscountLineItem } from "./Basket";

/** Which product has earned which offer of gifts, and what was chosen of each. */
export function giftOffers(basket: Basket | undefined, products: EssentialProductFieldsFragment[]) {
  const bonusDiscountLineItemByProductId: Record<string, BonusDiscountLineItem> = {};
  const productIdOfBonusDiscountLineItem: Record<string, string> = {};
  const appliedBonusProductsByBonusDiscountLineItemId: Record<string, Set<string>> = {};

  for (const offer of basket?.bonusDiscountLineItems ?? []) {
    const earnedBy = products.find(({ promotions }) =>
      promotions?.some(({ id }) => id === offer.promotionId),
    );
    // An offer whose promotion none of the products carries is left out of these two lookups, but
    // still gets its set below.
    if (earnedBy) {
      bonusDiscountLineItemByProductId[earnedBy.id] = offer;
      productIdOfBonusDiscountLineItem[offer.id] = earnedBy.id;
    }
    const chosen = basket?.productItems?.filter(
      (line) => line.bonusProductLineItem && line.bonusDiscountLineItemId === offer.id,
    );
    // With nothing chosen the set is empty, not missing.
    appliedBonusProductsByBonusDiscountLineItemId[offer.id] = new Set(
      chosen?.map(({ productId }) => productId),
    );
  }
  return {
    bonusDiscountLineItemByProductId,
    productIdOfBonusDiscountLineItem,
    appliedBonusProductsByBonusDiscountLineItemId,
  };
}
