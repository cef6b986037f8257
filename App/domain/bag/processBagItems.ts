import { ProductAvailabilityEnum } from "../product/ProductAvailabilityEnum";
import type { BagContextValue } from "./BagContext";
import type { Basket, BasketLine } from "./Basket";

/** The lines in the order in which they are shown, and what keeps them from being ordered. */
export function processBagItems(
  basket: Basket | undefined,
  productIdOfBonusDiscountLineItem: BagContextValue["productIdOfBonusDiscountLineItem"],
  inventoryByProductId: BagContextValue["inventoryByProductId"],
  availabilityByProductId: BagContextValue["availabilityByProductId"],
) {
  const bagItems = inDisplayOrder(basket?.productItems ?? [], productIdOfBonusDiscountLineItem);

  const isUnavailable = ({ productId, quantity }: BasketLine) => {
    const availability = availabilityByProductId[productId];
    const left = inventoryByProductId[productId]?.ats ?? 0;
    return (
      availability?.type === ProductAvailabilityEnum.OUT_OF_STOCK ||
      availability?.ats === 0 ||
      left < quantity
    );
  };
  return {
    bagItems,
    isUnableToShip: bagItems.some(({ productId }) => inventoryByProductId[productId]?.orderable !== true),
    hasUnavailableItems: bagItems.some(isUnavailable),
  };
}

/** A chosen gift follows the product that earned it. Without that product in front of it, it isn't shown. */
function inDisplayOrder(
  lines: BasketLine[],
  productIdOfBonusDiscountLineItem: BagContextValue["productIdOfBonusDiscountLineItem"],
) {
  const shown: BasketLine[] = [];
  for (const line of lines) {
    if (!line.bonusProductLineItem || !line.bonusDiscountLineItemId) {
      shown.push(line);
      continue;
    }
    const earnedBy = productIdOfBonusDiscountLineItem[line.bonusDiscountLineItemId];
    const place = shown.findIndex(({ productId }) => productId === earnedBy);
    if (place >= 0) shown.splice(place + 1, 0, line);
  }
  return shown;
}
