/*
 * Plays the owner of an address form: it keeps the search term and the choices made so far, and
 * hands them to the form as props. Typing sets the term, the term filters the sample places into
 * suggestions, and a chosen suggestion is looked up by its `placeId` and handed back as
 * `selectedAddress`. The state and country sheets write into the same `given` record. A caller has
 * to render `pickers` too, since the form's open calls reach the sheets through refs and do
 * nothing while these are empty.
 */
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import { getPickerModalCountries } from "@domain/addresses/countries";
import { getPickerModalStates } from "@domain/addresses/usStates";
import { useRef, useState } from "react";
import { PhoneModalSheet } from "../../Contact/PhoneModalSheet";
import { StatesModalSheet } from "../../Contact/StatesModalSheet";
import type { DeliveryAddressFormProps } from "../DeliveryAddressForm";

const places = [
  {
    addressLine1: "350 Sample Street",
    city: "Springfield",
    stateCode: "IL",
    postalCode: "62701",
    country: "US",
  },
  { addressLine1: "12 Sample Avenue", city: "Reno", stateCode: "NV", postalCode: "89501", country: "US" },
  { addressLine1: "Calle Muestra 7", city: "Toluca", stateCode: "MEX", postalCode: "50000", country: "MX" },
];
/**
 * The street line doubles as the id, so no two places may share it.
 */
const suggestions = places.map(({ addressLine1, city, country }) => ({
  formattedAddress: `${addressLine1}, ${city}, ${country}`,
  placeId: addressLine1,
}));

type Given = Pick<DeliveryAddressFormProps, "selectedAddress" | "selectedState" | "selectedCountry">;

/** Answers an address form without a server: it knows three streets. `pickers` stand beside the form. */
export function useSampleOwner() {
  const [term, setTerm] = useState("");
  const [given, setGiven] = useState<Given>({});
  const states = useRef<PageSheetHandle>(null);
  const countries = useRef<PageSheetHandle>(null);
  // An empty term finds nothing rather than everything. "sample" finds Springfield and Reno,
  // "toluca" the third place.
  const addresses = suggestions.filter(
    ({ formattedAddress }) => term && formattedAddress.toLowerCase().includes(term.toLowerCase()),
  );

  const formProps: DeliveryAddressFormProps = {
    ...given,
    addresses,
    hideAutoComplete: addresses.length > 0,
    searchAddress: (text) => {
      setTerm(text);
      // Takes the former choice back, so that choosing the same suggestion again counts as a
      // change.
      setGiven({ ...given, selectedAddress: undefined });
    },
    onResetAddresses: () => setTerm(""),
    onSelectAddress: ({ placeId }) => {
      setTerm("");
      // Replaces the whole record: a state or country picked earlier must not linger beside the
      // new address.
      setGiven({ selectedAddress: places.find(({ addressLine1 }) => addressLine1 === placeId) });
    },
    onOpenStatesModal: () => states.current?.open(),
    onOpenPhoneModal: () => countries.current?.open(),
  };
  const pickers = (
    <>
      <StatesModalSheet
        ref={states}
        states={getPickerModalStates()}
        onSelectState={(selectedState) => setGiven({ ...given, selectedState })}
        onClose={() => states.current?.close()}
      />
      <PhoneModalSheet
        ref={countries}
        countries={getPickerModalCountries()}
        onSelectCountry={(selectedCountry) => setGiven({ ...given, selectedCountry })}
        onClose={() => countries.current?.close()}
      />
    </>
  );
  return { formProps, pickers };
}
