import { getPickerModalCountries } from "@lib/address/countries";
import { plain } from "@lib/text/plain";

/** The country with this name, or with this code of two capitals: addresses have either. */
export const countryOf = (text?: string | null) =>
  text
    ? getPickerModalCountries().find(({ name, code }) => code === text || plain(name) === plain(text).trim())
    : undefined;
