/*
 * Describes each basket-changing checkout step as data: how to send it, which actions report
 * success or failure, and the text for a problem. A generic runner calls send with the input and
 * the store's state, then passes the resulting basket to success. Nothing here dispatches; the
 * functions only build promises and actions.
 */
import { saveBillingAddress, saveDeliveryAddress } from "@domain/checkout/addresses";
import type { OwnBasket } from "@domain/checkout/ownBasket";
import { type BasketPayment, savePayment } from "@domain/checkout/payment";
import { saveDeliveryMethod } from "@domain/checkout/shipping";
import type { Action } from "redux";
import { BagSelectors } from "./bag";
import CheckoutCreators from "./checkout";
import type { StoreState } from "./reducer";

export type CheckoutStep<Input> = {
  send: (input: Input, state: StoreState) => Promise<OwnBasket | undefined>;
  success: (bag: OwnBasket) => Action;
  failure: () => Action;
  problem: string;
};

/**
 * Returns its argument unchanged; the call lets TypeScript infer Input from each send, which a
 * plain annotation on the whole record would lose.
 */
const step = <Input>(description: CheckoutStep<Input>) => description;

/** The steps that change the basket, and what the checkout slice is told of each. */
export const checkoutSteps = {
  deliveryAddress: step({
    send: saveDeliveryAddress,
    // Only the first shipment is read; a basket without shipments passes undefined.
    success: (bag) => CheckoutCreators.saveDeliveryAddressSuccess(bag, bag.shipments?.[0]?.shippingAddress),
    failure: CheckoutCreators.saveDeliveryAddressFailure,
    problem: "Error saving delivery address",
  }),
  billingAddress: step({
    send: saveBillingAddress,
    success: (bag) => CheckoutCreators.saveBillingAddressSuccess(bag, bag.shipments?.[0]?.shippingAddress),
    failure: CheckoutCreators.saveBillingAddressFailure,
    problem: "Error saving billing address",
  }),
  deliveryMethod: step({
    send: saveDeliveryMethod,
    success: (bag) => CheckoutCreators.saveDeliveryMethodSuccess(bag.shipments?.[0]?.shippingMethod),
    failure: CheckoutCreators.saveDeliveryMethodFailure,
    problem: "Error selecting delivery method",
  }),
  payment: step({
    // The total known to the store wins over the caller's amount. With ??, a known total of 0
    // still counts, and only a missing one falls back.
    send: (payment: BasketPayment, state) =>
      savePayment({ ...payment, amount: BagSelectors.getKnownTotal(state) ?? payment.amount }),
    success: () => CheckoutCreators.savePaymentMethodSuccess(),
    failure: CheckoutCreators.savePaymentMethodFailure,
    problem: "Error saving payment method",
  }),
};
