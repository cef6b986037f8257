import { ocapi } from "../clients/ocapi";
import { addressBody } from "../clients/ocapiBodies";
import { sendChange } from "../clients/sendChange";
import { changeOwnBasket } from "./ownBasket";

export type OrderAddress = {
  firstName?: string;
  lastName?: string;
  address1?: string;
  address2?: string;
  city?: string;
  stateCode?: string;
  postalCode?: string;
  countryCode?: string;
  phone?: string;
  email?: string;
  /** Only with a delivery address: it is the billing address as well. */
  billingAddressSame?: boolean;
};

/** The shop's addresses have no field for an e-mail: it travels as the suite. */
const orderAddress = ({ address1, address2, stateCode, email, ...address }: OrderAddress) => ({
  ...addressBody({ ...address, addressLine1: address1, addressLine2: address2, state: stateCode }),
  suite: email,
});

export const saveDeliveryAddress = (address: OrderAddress) =>
  changeOwnBasket((basket_id) => {
    const send = () =>
      ocapi.putBasketShipmentShippingAddress({
        basket_id,
        shipment_id: "me",
        order_address: orderAddress(address),
        use_as_billing: address.billingAddressSame,
      });
    return sendChange(send, send); // twice is the same as once
  });

export const saveBillingAddress = (address: OrderAddress) =>
  changeOwnBasket((basket_id) => {
    const send = () => ocapi.putBasketBillingAddress({ basket_id, address: orderAddress(address) });
    return sendChange(send, send);
  });
