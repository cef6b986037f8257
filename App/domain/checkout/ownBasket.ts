import { noop } from "@lib/pure/noop";
import { camelize } from "@lib/pure/text/camelize";
import { appendProductDetailsToBag } from "../bag/appendProductDetailsToBag";
import { storedBasketId } from "../bag/fetchOrCreateBasket";
import { forAsker } from "../clients/forAsker";
import type { ShopBasket } from "../clients/ocapi.types";

export type Adjustment = { price?: number; couponCode?: string };

/** The shop API's basket under camel-case names: the fields that the app reads here. */
export type OwnBasket = {
  basketId?: string;
  creationDate?: string;
  productItems?: { productId?: string; quantity?: number; priceAdjustments?: Adjustment[] }[];
  shipments?: { shippingMethod?: object; shippingAddress?: object }[];
  billingAddress?: object;
  paymentInstruments?: {
    paymentMethodId?: string;
    paymentInstrumentId?: string;
    paymentCard?: object;
    cPayPalEmail?: string;
  }[];
  productSubTotal?: number;
  productTotal?: number;
  shippingTotal?: number;
  merchandizeTotalTax?: number;
  taxTotal?: number | null;
  orderTotal?: number | null;
  orderPriceAdjustments?: Adjustment[] | null;
  couponItems?: { code?: string }[];
};

/**
 * The basket that the shop answers with. What was asked is done, whether or not its products can be shown: a second
 * try would do it twice.
 */
export async function toBag(answer: object) {
  const bag = camelize<OwnBasket>(answer);
  await appendProductDetailsToBag(bag).catch(noop);
  return bag;
}

export function ownBasketId() {
  const basketId = storedBasketId();
  if (!basketId) throw new Error("There is no bag");
  return basketId;
}

/** Changes the shopper's basket, and gives it as it is then; nothing where nobody waits for the answer. */
export const changeOwnBasket = (send: (basketId: string) => Promise<ShopBasket | undefined>) =>
  forAsker(async () => {
    const answer = await send(ownBasketId());
    return answer && toBag(answer);
  });
