import { AsyncStorageKeys, removeAsyncStorageItem } from "@storage";
import { queryOptions } from "@tanstack/react-query";
import { isNotFound } from "../clients/shopFailures";
import { queryClient } from "../queryClient";
import { asAnyGuest } from "../session/renewal";
import type { Basket } from "./Basket";
import { bagKeys } from "./bagKeys";
import { isInCheckout, tellEnd } from "./checkoutBasket";
import { fetchOrCreateBasket, storedBasketId } from "./fetchOrCreateBasket";

const TWO_MINUTES = 120_000;

/** The shop's answer also tells where the basket is sent to and who pays it: that stays off the device. */
const shownFields: Record<keyof Basket, true> = {
  basketId: true,
  creationDate: true,
  productItems: true,
  couponItems: true,
  bonusDiscountLineItems: true,
  productSubTotal: true,
  productTotal: true,
};

export const basketQuery = (basketId = storedBasketId()) =>
  queryOptions({
    queryKey: bagKeys.createGetBasketKey(basketId),
    queryFn: loadBasket,
    staleTime: () => (isInCheckout(basketId) ? 0 : TWO_MINUTES),
    retry: false,
    retryOnMount: false,
    meta: { keepOnDevice: Object.keys(shownFields) },
  });

/** The basket as it is now: the one on the device when that is fresh. */
export const currentBasket = () => queryClient.fetchQuery(basketQuery());

/** What is on the device, without asking. */
export const knownBasket = () => queryClient.getQueryData(basketQuery().queryKey);

/** Past what is on the device. */
export const freshBasket = () => queryClient.fetchQuery({ ...basketQuery(), staleTime: 0 });

/** For a change whose answer got lost when the work may be done: a basket on its way could be from before it. */
export async function basketAfterChange() {
  await queryClient.cancelQueries({ queryKey: bagKeys.getBasket });
  return freshBasket();
}

async function loadBasket() {
  const basketId = storedBasketId();
  try {
    return await asAnyGuest(fetchOrCreateBasket);
  } catch (failure) {
    if (!basketId || !isNotFound(failure)) throw failure;
    forget(basketId);
    return fetchOrCreateBasket();
  }
}

/** The basket was ordered elsewhere, has become too old, or belongs to somebody who has signed out. */
function forget(basketId: string) {
  if (storedBasketId() !== basketId) return;
  if (isInCheckout(basketId)) tellEnd(basketId, knownBasket());
  removeAsyncStorageItem(AsyncStorageKeys.basketId);
  // Whoever reads the basket moves to another key and must not find an older answer there.
  void queryClient.invalidateQueries({ queryKey: bagKeys.getBasket, refetchType: "none" });
}
