import { getPickerModalCountries } from "@lib/address/countries";

/** Without accents, capitals and the blank that a keyboard leaves behind a word. */
const plain = (text: string) =>
  text
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "")
    .trim()
    .toLowerCase();

/** The country with this name, or with this code of two capitals: addresses have either. */
export const countryOf = (text?: string | null) =>
  text
    ? getPickerModalCountries().find(({ name, code }) => code === text || plain(name) === plain(text))
    : undefined;
