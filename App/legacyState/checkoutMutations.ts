/*
 * Connects checkout screens to the domain calls through React Query mutations and writes the
 * results to the Redux store. The basket steps share one path: send the input with the current
 * state, store the basket that comes back, then tell the checkout slice; a failure informs the
 * slice and then the asker. Loading delivery methods, placing an order and adding a new card have
 * handlers of their own.
 */
import { leaveOrderedBasket, placeOrder, tellOrderFailure } from "@domain/checkout/order";
import { type OwnBasket, toBag } from "@domain/checkout/ownBasket";
import { addCard } from "@domain/checkout/payment";
import { loadDeliveryMethods } from "@domain/checkout/shipping";
import { tellAsker } from "@domain/clients/forAsker";
import { faultOf } from "@domain/clients/shopFailures";
import { useCardMutation } from "@domain/paymentInstruments/useCardMutation";
import { ToastHelper } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import { useMutation } from "@tanstack/react-query";
import { useStore } from "react-redux";
import BagCreators from "./bag";
import CheckoutCreators from "./checkout";
import { type CheckoutStep, checkoutSteps } from "./checkoutSteps";
import { useAppDispatch } from "./hooks";
import type { StoreState } from "./reducer";

/**
 * The store is read through getState when the mutation runs, not subscribed to, so a send sees the
 * latest state and store changes don't re-render the caller.
 */
function useStep<Input>({ send, success, failure, problem }: CheckoutStep<Input>) {
  const { dispatch, getState } = useStore<StoreState>();
  return {
    mutationFn: (input: Input) => send(input, getState()),
    onSuccess(bag: OwnBasket | undefined) {
      // A send may resolve without a basket; then neither slice is told anything, although the
      // mutation itself succeeded.
      if (!bag) return;
      // The bag goes in first, so whoever reacts to the step's success action already finds the
      // new basket in the state.
      dispatch(BagCreators.getBagSuccess(bag));
      dispatch(success(bag));
    },
    onError(error: unknown) {
      dispatch(failure());
      tellAsker(error, problem);
    },
  };
}

export const usePutDeliveryAddressMutation = () => useMutation(useStep(checkoutSteps.deliveryAddress));
export const usePutBillingAddressMutation = () => useMutation(useStep(checkoutSteps.billingAddress));
export const usePutShippingMethodMutation = () => useMutation(useStep(checkoutSteps.deliveryMethod));
export const useSavePaymentMethodMutation = () => useCardMutation(useStep(checkoutSteps.payment));

export function useGetShippingMethodsMutation() {
  const dispatch = useAppDispatch();
  return useMutation({
    mutationFn: loadDeliveryMethods,
    onSuccess: (methods) => dispatch(CheckoutCreators.getDeliveryMethodsSuccess(methods)),
    onError(failure) {
      dispatch(CheckoutCreators.getDeliveryMethodsFailure());
      tellAsker(failure, "Error fetching delivery methods");
    },
  });
}

/** Makes an order of the basket; it is paid by the step that follows. */
export function usePostCreateOrderMutation() {
  const { dispatch, getState } = useStore<StoreState>();
  return useMutation({
    mutationFn: () => placeOrder(getState().bag.data),
    onSuccess() {
      // Emptied only once the order has succeeded; after a failure the basket is still in the
      // store.
      dispatch(BagCreators.getBagSuccess({}));
      leaveOrderedBasket();
    },
    onError: tellOrderFailure,
  });
}

/** Pays the basket with a new card. */
export function usePostCreditCardToBagMutation() {
  const dispatch = useAppDispatch();
  return useCardMutation({
    async mutationFn(payment: Parameters<typeof addCard>[0]) {
      // If either call rejects, nothing is dispatched and the stored bag stays as it was.
      dispatch(BagCreators.getBagSuccess(await toBag(await addCard(payment))));
    },
    onError(failure) {
      const fault = faultOf(failure);
      const isNoCard = fault?.type === "InvalidPaymentMethodIdException";
      // With ||, an empty message also falls back to the translated text, which ?? would not do.
      ToastHelper.error(isNoCard ? "Enter the valid card number" : fault?.message || i18n.t("unknownError"));
    },
  });
}
