import CheckoutCreators from "@legacyState/checkout";
import { useAppDispatch } from "@legacyState/hooks";
import { useMutation } from "@tanstack/react-query";
import { forAsker, tellAsker } from "../clients/forAsker";
import { ocapi } from "../clients/ocapi";
import { sendChange } from "../clients/sendChange";
import { mapShippingMethodsResponse } from "./mapShippingMethodsResponse";
import { ownBasketId, useBasketStep } from "./useBasketStep";

export function useGetShippingMethodsMutation() {
  const dispatch = useAppDispatch();
  return useMutation({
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
      send(basketId, { id }: { id: string }) {
        const send = () => ocapi.putShippingMethod({ basketId, id });
        return sendChange(send, send); // twice is the same as once
      },
      success: (bag) => CheckoutCreators.saveDeliveryMethodSuccess(bag.shipments?.[0]?.shippingMethod),
      failure: CheckoutCreators.saveDeliveryMethodFailure,
      problem: "Error selecting delivery method",
    }),
  );
