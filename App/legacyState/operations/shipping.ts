import { ocapi } from "@domain/clients/ocapi";
import { sendChange } from "@domain/clients/sendChange";
import { ToastHelper } from "@lib/ToastHelper";
import { useMutation } from "@tanstack/react-query";
import { mapShippingMethodsResponse } from "../answers/mapShippingMethodsResponse";
import CheckoutCreators from "../checkout";
import { useAppDispatch } from "../hooks";
import { ownBasketId, useBasketStep, withinSession } from "./useBasketStep";

export function useGetShippingMethodsMutation() {
  const dispatch = useAppDispatch();
  return useMutation({
    mutationFn: async () => withinSession(ocapi.getShippingMethods({ basketId: ownBasketId() })),
    onSuccess(answer) {
      if (answer) dispatch(CheckoutCreators.getDeliveryMethodsSuccess(mapShippingMethodsResponse(answer)));
    },
    onError() {
      dispatch(CheckoutCreators.getDeliveryMethodsFailure());
      ToastHelper.error("Error fetching delivery methods");
    },
  });
}

export const usePutShippingMethodMutation = () =>
  useMutation(
    useBasketStep({
      send(basketId, { id }: { id: string }) {
        const send = () => ocapi.putShippingMethod({ basketId, id });
        return sendChange(send, send); // twice is the same as once
      },
      success: (bag) => CheckoutCreators.saveDeliveryMethodSuccess(bag.shipments?.[0]?.shippingMethod),
      failure: CheckoutCreators.saveDeliveryMethodFailure,
      problem: "Error selecting delivery method",
    }),
  );
