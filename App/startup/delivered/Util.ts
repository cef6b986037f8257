/** The names here are a contract with the components that the content server delivers. */

export { getSelectedRefinement } from "@domain/filters/getSelectedRefinement";
export { GetCardType } from "@domain/paymentInstruments/cardBrands";
export { getPlacesAddress } from "@domain/places/getPlacesAddress";
export { getPickerModalCountries } from "@lib/address/countries";
export { getPickerModalStates } from "@lib/address/usStates";
export { formatCurrency, formatPriceRangeCurrency } from "@lib/amounts/formatCurrency";
export { toFixed } from "@lib/amounts/toFixed";
export { isValidUrl } from "@lib/links/isValidUrl";
export { log, noop } from "@lib/noop";
export { delay, delayRejectPromise, retryPromise } from "@lib/promises";
export { testProperties } from "@lib/testProperties";
export { camelize } from "@lib/text/camelize";
