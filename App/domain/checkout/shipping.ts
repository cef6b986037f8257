/*
 * Reads the shipping methods on offer for the shopper's basket and puts the chosen one on it. The
 * basket's id is looked up inside the callback, so a failure there rejects like a failed request.
 */
import { forAsker } from "../clients/forAsker";
import { ocapi } from "../clients/ocapi";
import { sendChange } from "../clients/sendChange";
import { mapShippingMethodsResponse } from "./mapShippingMethodsResponse";
import { changeOwnBasket, ownBasketId } from "./ownBasket";

export const loadDeliveryMethods = () =>
  forAsker(async () =>
    mapShippingMethodsResponse(await ocapi.getShippingMethods({ basketId: ownBasketId() })),
  );

export const saveDeliveryMethod = ({ id }: { id: string }) =>
  changeOwnBasket((basketId) => {
    const send = () => ocapi.putShippingMethod({ basketId, id });
    return sendChange(send, send); // twice is the same as once
  });
