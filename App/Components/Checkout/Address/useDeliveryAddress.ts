import { type Country, getPickerModalCountries } from "@domain/addresses/countries";
import { regexp } from "@lib/pure/regexp";
import { hashKey } from "@tanstack/react-query";
import type { TFunction } from "i18next";
import { useEffect, useRef, useState } from "react";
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
  /** Its name becomes the address's country. Its dialling code stays, wherever the address then lies. */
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
    required(label).matches(regexp.name, t("form.validation.error.onlyLetters"));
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

type Sources = Omit<DeliveryAddressOptions, "onSubmit">;

/** What the sources tell of the place: a later line wins over those above it. */
function layOver({ billingAddressSame, selectedState, selectedAddress, values, ...news }: Sources) {
  const layers: Partial<CheckoutAddress>[] = [
    { billingAddressSame },
    { stateCode: selectedState || undefined },
  ];
  if ("selectedCountry" in news) layers.push({ countryCode: (news.selectedCountry ?? unitedStates).name });
  if (selectedAddress && Object.keys(selectedAddress).length > 0) {
    // What the new place lacks isn't taken from the former one.
    const { addressLine1 = "", city = "", stateCode = "", postalCode = "", country } = selectedAddress;
    layers.push({ address1: addressLine1, city, stateCode, postalCode, countryCode: country });
  }
  if (values) {
    const { address1, address2, city, stateCode, postalCode, countryCode, billingAddressSame } = values;
    layers.push({ address1, address2, city, stateCode, postalCode, countryCode, billingAddressSame });
  }
  const told = layers.flatMap((layer) => Object.entries(layer)).filter(([, value]) => value !== undefined);
  return Object.fromEntries(told) as Partial<CheckoutAddress>;
}

/** An address that this form has made tells the code itself: "Mexico (+34)". */
const codeIn = ({ phoneCode = "", countryCode }: Partial<CheckoutAddress> = {}) =>
  /\((\+.*)\)$/.exec(phoneCode)?.[1] ?? countryOf(countryCode)?.dial_code;

/** The sources that are new, at first all. Equal ones are not: owners may make a new record at each drawing. */
function newIn(sources: Sources, heard?: Sources): Sources {
  const isNew = (name: string, value: unknown) =>
    !heard || hashKey([value]) !== hashKey([heard[name as keyof Sources]]);
  return Object.fromEntries(Object.entries(sources).filter(([name, value]) => isNew(name, value)));
}

/**
 * The state of the address form. What its owner hands in goes into the form at first and whenever it changes,
 * in place of what was typed; in between the shopper has the last word.
 */
export function useDeliveryAddress({
  billingAddressSame = true,
  selectedState,
  selectedCountry,
  selectedAddress,
  values,
  onSubmit,
}: DeliveryAddressOptions) {
  const { t } = useTranslation();
  /** The code that was handed in. */
  const [dialled, setDialled] = useState<string>();
  const heard = useRef<Sources>(undefined);

  const form = useCheckoutForm<CheckoutAddress>({
    initialValues: { ...blank, billingAddressSame, ...values },
    rules: rulesOf(t),
    onSubmit,
  });

  useEffect(() => {
    const sources = { billingAddressSame, selectedState, selectedCountry, selectedAddress, values };
    const news = newIn(sources, heard.current);
    heard.current = sources;
    for (const [name, value] of Object.entries(layOver(news))) form.setFieldValue(name, value);
    setDialled((last) => codeIn(news.values) ?? news.selectedCountry?.dial_code ?? last);
  });

  // Until then it follows the address, which the table may not know.
  const { countryCode } = form.values;
  const dialCode = dialled ?? (countryOf(countryCode) ?? unitedStates).dial_code;
  return { form, dialCode, phoneCode: `${countryCode ?? ""} (${dialCode})`.trim() };
}
