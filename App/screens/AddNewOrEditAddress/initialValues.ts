/*
 * Gives the address form its starting values: a saved address laid over empty strings, with the
 * phone written the way phoneNumber writes it.
 */
import { type AddressFormValues, normalizeResponseAddress } from "@domain/addresses/addressForm";
import type { CustomerAddress } from "@domain/clients/ocapi.types";
import { phoneNumber } from "@lib/pure/text/phoneNumber";

const empty: AddressFormValues = {
  firstName: "",
  secondName: "",
  lastName: "",
  mothersLastName: "",
  phone: "",
  postalCode_as_zip: "",
  addressLine1_as_street: "",
  outside: "",
  inside: "",
  addressLine2_as_cologne: "",
  city_as_municipality: "",
  state: "",
  recipientName_as_instructions: "",
};

/** An empty form, or a saved address. */
export function initialValues(address?: CustomerAddress): AddressFormValues {
  // Empty entries are dropped before the merge. A null or undefined from the saved address would
  // otherwise replace the "" and reach inputs and rules that count on a string.
  const saved = Object.entries(normalizeResponseAddress(address) ?? {}).filter(([, value]) => value);
  const values: AddressFormValues = { ...empty, ...Object.fromEntries(saved) };
  return { ...values, phone: phoneNumber(values.phone) };
}
