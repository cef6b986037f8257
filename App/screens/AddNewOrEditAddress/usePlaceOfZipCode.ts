import type { AddressFormValues } from "@domain/addresses/addressForm";
import { type ColoniaOption, normalizeAddressByZipCode } from "@domain/addresses/normalizeAddressByZipCode";
import { useGetAddressByZipCode, type ZipCodeLookupResult } from "@domain/addresses/useGetAddressByZipCode";
import { ucFirst } from "@lib/pure/text/ucFirst";
import type { FormikProps } from "formik";
import { useEffect, useEffectEvent, useState } from "react";

/** Fills in what belongs to the form's postal code, as soon as that is complete. */
export function usePlaceOfZipCode(formProps: FormikProps<AddressFormValues>) {
  const { values, setFieldValue, validateForm } = formProps;
  const zipCode = values.postalCode_as_zip;
  const isComplete = zipCode.length === 5;
  /** The postal code to which the form's neighbourhood, municipality and state belong. */
  const [place, setPlace] = useState({ zipCode, options: [] as ColoniaOption[] });
  const { data, isFetching, isError, refetch } = useGetAddressByZipCode(isComplete ? zipCode : undefined);

  const fill = useEffectEvent(({ listaColonias, nombreMunicipio, nombreEstado }: ZipCodeLookupResult) => {
    const options = normalizeAddressByZipCode(listaColonias ?? []);
    const [first] = options;
    if (!first) return;
    // The same code again changes nothing that was chosen.
    const fillIn = (field: keyof AddressFormValues, found: string) =>
      void setFieldValue(field, (zipCode === place.zipCode && values[field]) || found, false);
    fillIn("addressLine2_as_cologne", first.value);
    fillIn("city_as_municipality", ucFirst(nombreMunicipio));
    fillIn("state", ucFirst(nombreEstado));
    setPlace({ zipCode, options });
  });
  useEffect(() => {
    if (data) fill(data);
  }, [data]);
  useEffect(() => {
    // Only now does the form know all three.
    if (place.options.length > 0) void validateForm();
  }, [place, validateForm]);

  const isKnown = zipCode === place.zipCode;
  const isAnswered = isComplete && !isKnown && !isFetching;
  return {
    options: place.options,
    /** The place in the form is that of the postal code. */
    isKnown,
    isLoading: isFetching && !isKnown,
    /** The shop doesn't know the code. */
    isNotFound: isAnswered && !isError && !!data,
    /** Nobody knows yet whether the code exists. */
    isLookupFailed: isAnswered && isError,
    handleSubmitZip() {
      const isPlaced = isKnown && place.options.length > 0;
      if (isComplete && !isPlaced && !isFetching) void refetch();
    },
  };
}
