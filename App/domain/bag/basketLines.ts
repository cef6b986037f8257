/*
 * Changes or removes a basket line. Each request goes to `makeSure` with a check that reads from a
 * basket whether the change is in effect.
 */
import type { Basket } from "./Basket";
import { makeSure, type SendToBasket } from "./changeBasket";

export type ItemUpdate = { itemId: string; quantity: number };

const quantityOf = (basket: Basket, itemId: string) =>
  basket.productItems?.find((line) => line.itemId === itemId)?.quantity;

export const updateLine = (update: ItemUpdate, send: SendToBasket) =>
  makeSure(
    () => send("PATCH", ["items", update.itemId], update),
    (basket) => quantityOf(basket, update.itemId) === update.quantity,
  );

/**
 * A missing line and a quantity of 0 both count as removed.
 */
export const removeLine = (itemId: string, send: SendToBasket) =>
  makeSure(
    () => send("DELETE", ["items", itemId]),
    (basket) => !quantityOf(basket, itemId),
  );
