import { getPickerModalCountries } from "@domain/addresses/countries";
import { plain } from "@lib/pure/text/plain";

/** The country with this name, or with this code of two capitals: addresses have either. */
export const countryOf = (text?: string | null) =>
  text
    ? getPickerModalCountries().find(({ name, code }) => code === text || plain(name) === plain(text).trim())
    : undefined;
