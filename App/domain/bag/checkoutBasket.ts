import { noop } from "@lib/pure/noop";
import { ToastHelper } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import { openWork } from "@platform/openWork";
import { AsyncStorageKeys, getAsyncStorageItem, removeAsyncStorageItem, setAsyncStorageItem } from "@storage";
import { findOrderOf } from "../orders/findOrderOf";
import type { Basket } from "./Basket";

const { checkoutBasketId } = AsyncStorageKeys;

/** From now on the shop may take the basket at any moment, also when the shopper has left or the app doesn't run. */
export const enterCheckout = (basketId: string) => setAsyncStorageItem(checkoutBasketId, basketId);

/** The shopper has seen how it ended. */
export const endCheckout = () => removeAsyncStorageItem(checkoutBasketId);

export const isInCheckout = (basketId?: string) => getAsyncStorageItem(checkoutBasketId) === basketId;

/** Why the shop no longer has a basket. "gone" leaves open whether it was ordered or became too old. */
export const endOf = async (basket: Partial<Basket>) =>
  (await findOrderOf(basket).catch(noop)) ? "ordered" : "gone";

/** For a shopper who hasn't seen it. An open checkout may still show it. */
export const tellEnd = (basketId: string, basket: Partial<Basket> = {}) =>
  openWork.whenDone(async () => {
    const end = await endOf(basket);
    if (!isInCheckout(basketId)) return;
    endCheckout();
    ToastHelper[end === "ordered" ? "success" : "info"](i18n.t(`checkout.${end}.note`));
  });
