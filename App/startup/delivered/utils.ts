/** The names here are a contract with the components that the content server delivers. */

export { getProductMainImage } from "@domain/product/getProductMainImage";
export {
  getVariantFromValues,
  getVariationAttributeTypeKeyByValue,
  getVariationAvailability,
  isPartialObjectExist,
} from "@domain/product/variations";
export { normalizeResponseAddress, validateAddressFormSubmitValue } from "@lib/address/addressForm";
export { normalizeAddressByZipCode } from "@lib/address/normalizeAddressByZipCode";
export { createCurrencyFormatter } from "@lib/amounts/createCurrencyFormatter";
export { formatPrice } from "@lib/amounts/formatPrice";
export {
  getAllListProductPrices,
  getAllSalesProductPrices,
  getProductListPrices,
  getProductSalesPrices,
} from "@lib/amounts/productPrices";
export { generateAppCheckHeader } from "@lib/appCheck";
export { generateUUID } from "@lib/generateUUID";
export { isEmptyObject } from "@lib/isRecord";
export { isTablet } from "@lib/isTablet";
export { getPath } from "@lib/links/getPath";
export { openUrl } from "@lib/links/openUrl";
export { getCallByPhoneNumber, openPhoneNumber } from "@lib/links/phone";
export { downloadAndSharePDF, downloadPDF, getFilePathFromBlob } from "@lib/pdf/downloads";
export { requestPermissionsForPDFView } from "@lib/pdf/requestPermissionsForPDFView";
export {
  generatePDFStatementFileName,
  getScreenNameFromPDFStatementFileName,
} from "@lib/pdf/statementNames";
export { capitalizeFirstLetterInLine } from "@lib/text/capitalizeFirstLetterInLine";
export { ucFirst } from "@lib/text/ucFirst";
