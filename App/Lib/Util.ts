/** The names here are a contract with the components that the content server delivers. */

export { getSelectedRefinement } from "@domain/filters/getSelectedRefinement";
export { GetCardType } from "@domain/paymentInstruments/cardBrands";
export { getPlacesAddress } from "@domain/places/getPlacesAddress";
export { getPickerModalCountries } from "./address/countries";
export { getPickerModalStates } from "./address/usStates";
export { formatCurrency, formatPriceRangeCurrency } from "./amounts/formatCurrency";
export { toFixed } from "./amounts/toFixed";
export { isValidUrl } from "./links/isValidUrl";
export { log, noop } from "./noop";
export { delay, delayRejectPromise, retryPromise } from "./promises";
export { testProperties } from "./testProperties";
export { camelize } from "./text/camelize";
