/*
 * Puts the delivery address form into the shared sheet under billing titles; isBilling comes last,
 * so formProps can't override it.
 */
import { AddressSheet, type AddressSheetProps } from "./AddressSheet";
import { DeliveryAddressForm } from "./DeliveryAddressForm";

export const BillingAddressSheet = ({ formProps, ...sheet }: AddressSheetProps) => (
  <AddressSheet
    {...sheet}
    title="Billing Address"
    subtitle="Please enter billing address below"
    modalTopOffset={95}
  >
    <DeliveryAddressForm {...formProps} isBilling />
  </AddressSheet>
);
