import { type Country, getPickerModalCountries } from "@lib/address/countries";
import { regexp } from "@lib/regexp";
import { hashKey } from "@tanstack/react-query";
import type { TFunction } from "i18next";
import { useEffect, useEffectEvent, useState } from "react";
import { useTranslation } from "react-i18next";
import { boolean, object, string } from "yup";
import { phoneNumber, required } from "../form/rules";
import { useCheckoutForm } from "../form/useCheckoutForm";
import type { CheckoutAddress } from "./CheckoutAddress";
import { countryOf } from "./countryOf";

/** An address that was looked up. */
export type FoundAddress = {
  addressLine1?: string;
  city?: string;
  stateCode?: string;
  postalCode?: string;
  country?: string;
};

/**
 * What the owner hands in is taken over when its content changes. To hand in the same choice a second time,
 * after the shopper changed the field, the owner takes it back in between.
 */
export type DeliveryAddressOptions = {
  /** Starts the form. Later changes reach only what tells the place. */
  values?: Partial<CheckoutAddress>;
  billingAddressSame?: boolean;
  selectedAddress?: FoundAddress;
  selectedState?: string;
  /** Its name becomes the address's country, its dialling code stands before the phone. */
  selectedCountry?: Country;
  onSubmit?: (values: CheckoutAddress) => void;
};

const unitedStates = getPickerModalCountries().find(({ code }) => code === "US") as Country;

const blank: CheckoutAddress = {
  firstName: "",
  lastName: "",
  email: "",
  phoneCode: "",
  phone: "",
  countryCode: "",
  address1: "",
  address2: "",
  city: "",
  stateCode: "",
  postalCode: "",
};

export const LONGEST_POSTAL_CODE = 10;

function rulesOf(t: TFunction) {
  const name = (label: string) =>
    required(label).matches(regexp.name, t("form.validation.error.notValid", { name: label }));
  const postalCode = t("form.label.postalOrZIPCode");
  return object({
    firstName: name(t("form.label.firstName")),
    lastName: name(t("form.label.lastName")),
    email: required(t("form.label.email")),
    address1: required(t("form.label.address")),
    // Not `required` first: an empty one is told to have digits.
    postalCode: string()
      .matches(regexp.onlyDigits, `${postalCode} requires digits to be entered`)
      .max(LONGEST_POSTAL_CODE, `${postalCode} allows a maximum 10 characters to be entered`)
      .required(`${postalCode} is required`),
    stateCode: required(t("form.label.state")),
    city: required(t("form.label.city")),
    countryCode: required(t("form.label.countryRegion")),
    phone: phoneNumber(t("form.label.phone")),
    billingAddressSame: boolean(),
  });
}

/** The same object for as long as its content stays the same: owners may make an equal one at each drawing. */
function useSameContent<Value>(given: Value) {
  const [kept, setKept] = useState(given);
  if (Object.is(kept, given) || hashKey([kept]) === hashKey([given])) return kept;
  setKept(given);
  return given;
}

/**
 * The state of the address form. What its owner hands in goes into the form at first and whenever it changes,
 * in place of what was typed; in between the shopper has the last word.
 */
export function useDeliveryAddress(options: DeliveryAddressOptions) {
  const { billingAddressSame = true, selectedState, onSubmit } = options;
  const { t } = useTranslation();
  const values = useSameContent(options.values);
  const address = useSameContent(options.selectedAddress);
  const country = useSameContent(options.selectedCountry ?? unitedStates);
  const [lastCountry, setLastCountry] = useState(country);

  const form = useCheckoutForm<CheckoutAddress>({
    initialValues: { ...blank, billingAddressSame, ...values },
    rules: rulesOf(t),
    onSubmit,
  });

  const fill = useEffectEvent((given: Partial<CheckoutAddress>) => {
    for (const [name, value] of Object.entries(given)) {
      if (value !== undefined) form.setFieldValue(name, value);
    }
    setLastCountry((last) => countryOf(given.countryCode) ?? last);
  });

  // At first they all speak, and the last one wins.
  useEffect(() => fill({ billingAddressSame }), [billingAddressSame]);
  useEffect(() => fill({ stateCode: selectedState || undefined }), [selectedState]);
  useEffect(() => {
    setLastCountry(country);
    fill({ countryCode: country.name });
  }, [country]);
  useEffect(() => {
    if (!address || !Object.keys(address).length) return;
    // What the new place lacks isn't taken from the former one.
    const { addressLine1 = "", city = "", stateCode = "", postalCode = "", country } = address;
    fill({ address1: addressLine1, city, stateCode, postalCode, countryCode: country });
  }, [address]);
  useEffect(() => {
    if (!values) return;
    const { address1, address2, city, stateCode, postalCode, countryCode, billingAddressSame } = values;
    fill({ address1, address2, city, stateCode, postalCode, countryCode, billingAddressSame });
  }, [values]);

  // A country that the table doesn't know keeps the code of the last one that was handed in.
  const { countryCode } = form.values;
  const dialCode = (countryOf(countryCode) ?? lastCountry).dial_code;
  return { form, dialCode, phoneCode: `${countryCode ?? ""} (${dialCode})`.trim() };
}
