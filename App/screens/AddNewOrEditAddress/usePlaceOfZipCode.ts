import { useGetAddressByZipCode, type ZipCodeLookupResult } from "@domain/addresses/useGetAddressByZipCode";
import type { AddressFormValues } from "@lib/address/addressForm";
import { type ColoniaOption, normalizeAddressByZipCode } from "@lib/address/normalizeAddressByZipCode";
import { ucFirst } from "@lib/text/ucFirst";
import type { FormikProps } from "formik";
import { useEffect, useEffectEvent, useState } from "react";

/** Fills in what belongs to the form's postal code. */
export function usePlaceOfZipCode({ values, setValues }: FormikProps<AddressFormValues>) {
  const zipCode = values.postalCode_as_zip;
  /** The postal code to which the form's neighbourhood, municipality and state belong. */
  const [place, setPlace] = useState({ zipCode, options: [] as ColoniaOption[] });
  /** A saved address is looked up as it opens, for its neighbourhoods. */
  const [asked, setAsked] = useState(zipCode);
  const { data, isFetching, isError, refetch } = useGetAddressByZipCode(asked);

  const fill = useEffectEvent(({ listaColonias, nombreMunicipio, nombreEstado }: ZipCodeLookupResult) => {
    const options = normalizeAddressByZipCode(listaColonias ?? []);
    const [first] = options;
    if (!first) return;
    // The same code again changes nothing that was chosen.
    const choose = (chosen: string, found: string) => (asked === place.zipCode && chosen) || found;
    setValues({
      ...values,
      addressLine2_as_cologne: choose(values.addressLine2_as_cologne, first.value),
      city_as_municipality: choose(values.city_as_municipality, ucFirst(nombreMunicipio)),
      state: choose(values.state, ucFirst(nombreEstado)),
    });
    setPlace({ zipCode: asked, options });
    setAsked("");
  });
  useEffect(() => {
    if (data) fill(data);
  }, [data]);

  const isKnown = zipCode === place.zipCode;
  const isAnswered = !isKnown && zipCode === asked && !isFetching;
  return {
    options: place.options,
    /** The place in the form is that of the postal code. */
    isKnown,
    isLoading: isFetching && asked !== place.zipCode,
    /** The shop doesn't know the code. */
    isNotFound: isAnswered && !isError && !!data,
    /** Nobody knows yet whether the code exists. */
    isLookupFailed: isAnswered && isError,
    handleSubmitZip() {
      if (zipCode.length < 5 || (isKnown && place.options.length > 0)) return;
      if (zipCode === asked) void refetch();
      else setAsked(zipCode);
    },
  };
}
