import CheckoutCreators, { type CheckoutAddress } from "@legacyState/checkout";
import { useMutation } from "@tanstack/react-query";
import { ocapi } from "../clients/ocapi";
import { addressBody } from "../clients/ocapiBodies";
import { sendChange } from "../clients/sendChange";
import { useBasketStep } from "./useBasketStep";

export type OrderAddress = CheckoutAddress & { address2?: string; email?: string };

/** The shop's addresses have no field for an e-mail: it travels as the suite. */
const orderAddress = ({ address1, address2, stateCode, email, ...address }: OrderAddress) => ({
  ...addressBody({ ...address, addressLine1: address1, addressLine2: address2, state: stateCode }),
  suite: email,
});

export const usePutDeliveryAddressMutation = () =>
  useMutation(
    useBasketStep({
      send(basket_id, address: OrderAddress) {
        const send = () =>
          ocapi.putBasketShipmentShippingAddress({
            basket_id,
            shipment_id: "me",
            order_address: orderAddress(address),
            use_as_billing: address.billingAddressSame,
          });
        return sendChange(send, send); // twice is the same as once
      },
      success: (bag) => CheckoutCreators.saveDeliveryAddressSuccess(bag, bag.shipments?.[0]?.shippingAddress),
      failure: CheckoutCreators.saveDeliveryAddressFailure,
      problem: "Error saving delivery address",
    }),
  );

export const usePutBillingAddressMutation = () =>
  useMutation(
    useBasketStep({
      send(basket_id, address: OrderAddress) {
        const send = () => ocapi.putBasketBillingAddress({ basket_id, address: orderAddress(address) });
        return sendChange(send, send);
      },
      success: (bag) => CheckoutCreators.saveBillingAddressSuccess(bag, bag.shipments?.[0]?.shippingAddress),
      failure: CheckoutCreators.saveBillingAddressFailure,
      problem: "Error saving billing address",
    }),
  );
