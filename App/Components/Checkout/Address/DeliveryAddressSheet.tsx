/*
 * Puts the delivery form into a sheet with a fixed title: `formProps` goes to the form, the rest
 * to the sheet.
 */
import { AddressSheet, type AddressSheetProps } from "./AddressSheet";
import { DeliveryAddressForm } from "./DeliveryAddressForm";

export const DeliveryAddressSheet = ({ formProps, ...sheet }: AddressSheetProps) => (
  <AddressSheet {...sheet} title="Delivery Address" subtitle="Where do you want to deliver?">
    <DeliveryAddressForm {...formProps} isbillingAddress />
  </AddressSheet>
);
