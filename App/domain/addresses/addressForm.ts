/*
 * Translates between the address form and the commerce platform, in both directions.
 * `validateAddressFormSubmitValue` builds the command that the address mutations send, and
 * `normalizeResponseAddress` turns a saved address back into form values. The two mirror each
 * other field by field, so a change to one mapping needs the same change in the other.
 */
import type { ShopAddress } from "@domain/clients/ocapi.types";
import { generateUUID } from "@lib/pure/generateUUID";

/** What the address form asks for: a Mexican address has more parts than the commerce platform's fields. */
export type AddressFormValues = {
  firstName: string;
  secondName: string;
  lastName: string;
  mothersLastName: string;
  phone: string;
  state: string;
  postalCode_as_zip: string;
  addressLine1_as_street: string;
  addressLine2_as_cologne: string;
  /**
   * Goes out as `c_municipality`, not as `city`, which is taken by the state.
   */
  city_as_municipality: string;
  /**
   * Stored as `c_landmark`; despite its name, no recipient is read from it.
   */
  recipientName_as_instructions: string;
  outside: string;
  inside: string;
};

/** The state travels as `city`, the neighbourhood as `state_code`. */
export function validateAddressFormSubmitValue(
  form: AddressFormValues,
  isEdit: boolean,
  preferred: boolean | undefined,
  customerId: string,
  addressName?: string,
) {
  // An edit addresses an existing entry by `addressName`, a new one brings an `addressLabel`. With
  // `||` an empty name also gets a generated label, as a missing one does.
  const name: { addressName?: string; addressLabel?: string } = isEdit
    ? { addressName }
    : { addressLabel: addressName || generateUUID() };
  return {
    customerId,
    ...name,
    phone: form.phone,
    preferred,
    city: form.state,
    countryCode: "MX",
    firstName: form.firstName,
    postalCode: form.postalCode_as_zip,
    lastName: form.lastName,
    addressLine1: form.addressLine1_as_street,
    customParams: {
      c_firstName2: form.secondName,
      c_lastName2: form.mothersLastName,
      c_outerNumber: form.outside,
      c_innerNumber: form.inside,
      state_code: form.addressLine2_as_cologne,
      c_municipality: form.city_as_municipality,
      c_landmark: form.recipientName_as_instructions,
    },
  };
}

/**
 * Derived from the function, so the mutations that take it follow each change of the body.
 */
export type AddressCommand = ReturnType<typeof validateAddressFormSubmitValue>;

/** A saved address as the form shows it; what it lacks is absent. */
export function normalizeResponseAddress(
  address?: ShopAddress | null,
): Partial<AddressFormValues> | null | undefined {
  // Hands back null or undefined as it came, so the caller can still tell the two apart.
  if (!address) return address;
  return {
    firstName: address.first_name,
    secondName: address.c_firstName2,
    lastName: address.last_name,
    mothersLastName: address.c_lastName2,
    phone: address.phone,
    state: address.city,
    postalCode_as_zip: address.postal_code,
    addressLine1_as_street: address.address1,
    addressLine2_as_cologne: address.state_code,
    city_as_municipality: address.c_municipality,
    recipientName_as_instructions: address.c_landmark,
    outside: address.c_outerNumber,
    inside: address.c_innerNumber,
  };
}
