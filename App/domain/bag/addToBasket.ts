import { noop } from "@lib/pure/noop";
import type { Basket } from "./Basket";
import { AddItemsToBasketError, AddItemsToBasketErrors } from "./basketErrors";
import { updateLine } from "./basketLines";
import { basketAfterChange, freshBasket } from "./basketQuery";
import { changeBasket, type SendToBasket } from "./changeBasket";

export type RequestedItem = {
  productId: string;
  quantity: number;
  /** The product that the shopper chose from. Its stock is told when there are too few. */
  product?: { inventory?: { ats?: number | null } | null } | null;
};

const MOST_UNITS = 10;

/** Resolves once all of them are in the shopper's basket. What is there already gets one more. */
export const addToBasket = (items: RequestedItem[]) =>
  changeBasket((send) => addToShoppersBasket(items, send));

const ONE_MINUTE = 60_000;

/** An attempt that failed while the shop couldn't be asked what came of it, and the basket before it. */
let doubt: { items: string; before: Basket; time: number } | undefined;

/** Whoever presses once more after such an attempt wants the same thing, not another one. */
function takeDoubt(items: string) {
  const last = doubt;
  doubt = undefined;
  return last?.items === items && Date.now() - last.time < ONE_MINUTE ? last.before : undefined;
}

/** Those of which there are more than before. */
const raisedOf = (items: RequestedItem[], former: Basket, next: Basket) =>
  items.filter(({ productId }) => unitsOf(next, productId) > unitsOf(former, productId));

async function addToShoppersBasket(items: RequestedItem[], send: SendToBasket) {
  // Another device or page may have added the same a moment ago.
  const basket = await freshBasket().catch(() => {
    throw new AddItemsToBasketError("[bag] invalid basket state", AddItemsToBasketErrors.BasketUndefined);
  });
  const wish = JSON.stringify(items.map(({ productId, quantity }) => [productId, quantity]));
  const before = takeDoubt(wish);
  if (before?.basketId === basket.basketId && raisedOf(items, before, basket).length === items.length) {
    return withoutRepeats(items, before, basket, send);
  }
  try {
    return await addItems(items, basket, send);
  } catch (failure) {
    if (failure instanceof AddItemsToBasketError) throw failure; // the app's own refusal
    const next = await basketAfterChange().catch(noop);
    if (!next) {
      doubt = { items: wish, before: basket, time: Date.now() };
      throw failure;
    }
    // The former was ordered elsewhere, or had become too old.
    if (next.basketId !== basket.basketId) return addItems(items, next, send);
    // A lost or unreadable answer may hide done work: told of a failure, the shopper would add it all again.
    const raised = raisedOf(items, basket, next);
    if (raised.length === items.length) return withoutRepeats(items, basket, next, send);
    await takeBack(raised, basket, send).catch(noop);
    throw failure;
  }
}

/** Half of it would count twice when the shopper tries again. */
async function takeBack(items: RequestedItem[], basket: Basket, send: SendToBasket) {
  for (const { productId } of items) {
    const line = boughtLine(basket, productId);
    if (line) await send("PATCH", ["items", line.itemId], { itemId: line.itemId, quantity: line.quantity });
  }
}

const boughtLine = (basket: Basket, productId: string) =>
  basket.productItems?.find((line) => line.productId === productId && !line.bonusProductLineItem);

const unitsOf = (basket: Basket, productId: string) => boughtLine(basket, productId)?.quantity ?? 0;

async function addItems(items: RequestedItem[], basket: Basket, send: SendToBasket) {
  let answer: Basket | undefined;
  const added: RequestedItem[] = [];
  for (const { productId, quantity } of items) {
    const line = boughtLine(answer ?? basket, productId);
    const units = line ? line.quantity + 1 : quantity;
    if (units > MOST_UNITS) {
      throw new AddItemsToBasketError(
        "[bag] quantity limit exceed",
        AddItemsToBasketErrors.quantityLimitExceed,
      );
    }
    if (!line?.itemId) added.push({ productId, quantity });
    else answer = await send("PATCH", ["items", line.itemId], { itemId: line.itemId, quantity: units });
  }
  if (added.length === 0) return answer;
  const next = await send("POST", ["items"], added);
  return next && withoutRepeats(added, basket, next, send);
}

/** Browsers and phones send a request again by themselves when its connection breaks: a new line counts twice then. */
async function withoutRepeats(items: RequestedItem[], former: Basket, next: Basket, send: SendToBasket) {
  let answer: Basket | undefined;
  for (const productId of new Set(items.map((item) => item.productId))) {
    const quantity = items.reduce((sum, item) => sum + (item.productId === productId ? item.quantity : 0), 0);
    const line = boughtLine(former, productId) ? undefined : boughtLine(next, productId);
    if (line?.quantity !== 2 * quantity) continue;
    answer = await updateLine({ itemId: line.itemId, quantity }, send).catch(() => answer);
  }
  return answer ?? next;
}
