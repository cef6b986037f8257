/*
 * Changes the chosen gifts of one offer within a single turn of changeBasket: removals go first,
 * one by one, then the additions in one request. Lookups go by product, offer and the gift mark
 * together. After success the removal is told first, and the addition once that message has gone.
 */
import { ToastHelper } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import { useMutation } from "@tanstack/react-query";
import { tellFailure } from "../clients/tellFailure";
import type { Basket } from "./Basket";
import { removeLine } from "./basketLines";
import { currentBasket } from "./basketQuery";
import { changeBasket, lastChange, makeSure, type SendToBasket } from "./changeBasket";

export type GiftsUpdate = {
  removedGiftsProductsIds: string[];
  addedGiftsProductsIds: string[];
  bonusDiscountLineItemId: string;
};

const PAUSE_BETWEEN_MESSAGES = 50;

export const useUpdateGiftsInBasket = () =>
  useMutation({
    mutationFn: (update: GiftsUpdate) => changeBasket((send) => updateGifts(update, send)),
    onError: tellFailure,
    onSuccess(_basket, { removedGiftsProductsIds, addedGiftsProductsIds }) {
      const tellAdded = () => ToastHelper.success(i18n.t("bag.gift.giftAddedToBagMessage"));
      if (removedGiftsProductsIds.length === 0) {
        if (addedGiftsProductsIds.length > 0) tellAdded();
        return;
      }
      // changeBasket sets a new promise for each change, so a different one later means that
      // another change has started.
      const change = lastChange();
      // The next change takes the message away, and has its own to tell.
      const onHide = () => setTimeout(() => lastChange() === change && tellAdded(), PAUSE_BETWEEN_MESSAGES);
      ToastHelper.success(
        i18n.t("bag.gift.giftRemovedFromBagMessage"),
        addedGiftsProductsIds.length > 0 ? { onHide } : undefined,
      );
    },
  });

async function updateGifts(update: GiftsUpdate, send: SendToBasket) {
  const { removedGiftsProductsIds, addedGiftsProductsIds, bonusDiscountLineItemId } = update;
  // Comes from the cache while that is fresh. An earlier change that sent something has marked it
  // invalid, so it is then asked for again.
  const basket = await currentBasket();
  let answer: Basket | undefined;
  // The same product may also have been bought: that line stays.
  const giftLine = (id: string, { productItems } = answer ?? basket) =>
    productItems?.find(
      (line) =>
        line.bonusProductLineItem &&
        line.bonusDiscountLineItemId === bonusDiscountLineItemId &&
        line.productId === id,
    );

  for (const productId of removedGiftsProductsIds) {
    // A gift that has gone already is skipped and sends nothing.
    const gift = giftLine(productId);
    if (gift) answer = await removeLine(gift.itemId, send);
  }
  // After a second tap a gift is there already.
  const missing = addedGiftsProductsIds.filter((productId) => !giftLine(productId));
  // Gives the last removal's answer, or undefined when nothing was sent; changeBasket then writes
  // no basket to the cache.
  if (missing.length === 0) return answer;
  // With G1 in the basket already, adding G1 and G2 sends only G2. If the answer gets lost, the
  // work counts as done only when each missing gift is found under this offer.
  const gifts = missing.map((productId) => ({ productId, quantity: 1, bonusDiscountLineItemId }));
  return makeSure(
    () => send("POST", ["items"], gifts),
    (next) => missing.every((productId) => giftLine(productId, next)),
  );
}
