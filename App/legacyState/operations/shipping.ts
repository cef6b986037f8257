/*
 * Fetches the delivery methods for the shopper's own basket and puts the chosen one on it. Both
 * hooks wrap a React Query mutation whose outcome is dispatched to the checkout slice, so screens
 * can read the result from the store.
 */
import { forAsker, tellAsker } from "@domain/clients/forAsker";
import { ocapi } from "@domain/clients/ocapi";
import { sendChange } from "@domain/clients/sendChange";
import { useMutation } from "@tanstack/react-query";
import { mapShippingMethodsResponse } from "../answers/mapShippingMethodsResponse";
import CheckoutCreators from "../checkout";
import { useAppDispatch } from "../hooks";
import { ownBasketId, useBasketStep } from "./useBasketStep";

export function useGetShippingMethodsMutation() {
  const dispatch = useAppDispatch();
  return useMutation({
    // The basket id is read inside the callback, not while rendering, so a basket that changed
    // since then is still the one asked about.
    mutationFn: () => forAsker(() => ocapi.getShippingMethods({ basketId: ownBasketId() })),
    onSuccess(answer) {
      dispatch(CheckoutCreators.getDeliveryMethodsSuccess(mapShippingMethodsResponse(answer)));
    },
    onError(failure) {
      dispatch(CheckoutCreators.getDeliveryMethodsFailure());
      tellAsker(failure, "Error fetching delivery methods");
    },
  });
}

export const usePutShippingMethodMutation = () =>
  useMutation(
    useBasketStep({
      // The outer `send` builds one closure with fixed basket and method, and hands it over both
      // as the first sending and as the repeat.
      send(basketId, { id }: { id: string }) {
        const send = () => ocapi.putShippingMethod({ basketId, id });
        return sendChange(send, send); // twice is the same as once
      },
      // Reads the first shipment of the returned bag; a bag without shipments saves undefined.
      success: (bag) => CheckoutCreators.saveDeliveryMethodSuccess(bag.shipments?.[0]?.shippingMethod),
      failure: CheckoutCreators.saveDeliveryMethodFailure,
      problem: "Error selecting delivery method",
    }),
  );
