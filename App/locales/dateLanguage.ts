import { enUS } from "date-fns/locale/en-US";
import { es } from "date-fns/locale/es";
import { setDefaultOptions } from "date-fns/setDefaultOptions"; // the whole package would load hundreds of modules

/** Dates are written in English beside English texts, else in Spanish. */
export function setDateLanguage(language = "") {
  setDefaultOptions({ locale: language.includes("en") ? enUS : es });
}
