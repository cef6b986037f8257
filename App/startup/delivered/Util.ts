/** The names here are a contract with the components that the content server delivers. */

export { getPickerModalCountries } from "@domain/addresses/countries";
export { getPickerModalStates } from "@domain/addresses/usStates";
export { getSelectedRefinement } from "@domain/filters/getSelectedRefinement";
export { GetCardType } from "@domain/paymentInstruments/cardBrands";
export { getPlacesAddress } from "@domain/places/getPlacesAddress";
export { formatCurrency, formatPriceRangeCurrency } from "@lib/pure/amounts/formatCurrency";
export { toFixed } from "@lib/pure/amounts/toFixed";
export { isValidUrl } from "@lib/pure/links/isValidUrl";
export { log, noop } from "@lib/pure/noop";
export { delay, delayRejectPromise, retryPromise } from "@lib/pure/promises";
export { camelize } from "@lib/pure/text/camelize";
export { testProperties } from "@lib/testProperties";
