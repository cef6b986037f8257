/** The names here are a contract with the components that the content server delivers. */

export { normalizeResponseAddress, validateAddressFormSubmitValue } from "@domain/addresses/addressForm";
export { normalizeAddressByZipCode } from "@domain/addresses/normalizeAddressByZipCode";
export {
  generatePDFStatementFileName,
  getScreenNameFromPDFStatementFileName,
} from "@domain/credit/statementNames";
export { getProductMainImage } from "@domain/product/getProductMainImage";
export {
  getAllListProductPrices,
  getAllSalesProductPrices,
  getProductListPrices,
  getProductSalesPrices,
} from "@domain/product/productPrices";
export {
  getVariantFromValues,
  getVariationAttributeTypeKeyByValue,
  getVariationAvailability,
  isPartialObjectExist,
} from "@domain/product/variations";
export { generateAppCheckHeader } from "@lib/appCheck";
export { isTablet } from "@lib/isTablet";
export { openUrl } from "@lib/links/openUrl";
export { getCallByPhoneNumber, openPhoneNumber } from "@lib/links/phone";
export { downloadAndSharePDF, downloadPDF, getFilePathFromBlob } from "@lib/pdf/downloads";
export { requestPermissionsForPDFView } from "@lib/pdf/requestPermissionsForPDFView";
export { createCurrencyFormatter } from "@lib/pure/amounts/createCurrencyFormatter";
export { formatPrice } from "@lib/pure/amounts/formatPrice";
export { generateUUID } from "@lib/pure/generateUUID";
export { isEmptyObject } from "@lib/pure/isRecord";
export { getPath } from "@lib/pure/links/getPath";
export { capitalizeFirstLetterInLine } from "@lib/pure/text/capitalizeFirstLetterInLine";
export { ucFirst } from "@lib/pure/text/ucFirst";
