/** The names here are a contract with the components that the content server delivers. */

export { getProductMainImage } from "@domain/product/getProductMainImage";
export {
  getVariantFromValues,
  getVariationAttributeTypeKeyByValue,
  getVariationAvailability,
  isPartialObjectExist,
} from "@domain/product/variations";
export { normalizeResponseAddress, validateAddressFormSubmitValue } from "../address/addressForm";
export { normalizeAddressByZipCode } from "../address/normalizeAddressByZipCode";
export { createCurrencyFormatter } from "../amounts/createCurrencyFormatter";
export { formatPrice } from "../amounts/formatPrice";
export {
  getAllListProductPrices,
  getAllSalesProductPrices,
  getProductListPrices,
  getProductSalesPrices,
} from "../amounts/productPrices";
export { generateAppCheckHeader } from "../appCheck";
export { generateUUID } from "../generateUUID";
export { isEmptyObject } from "../isRecord";
export { isTablet } from "../isTablet";
export { getPath } from "../links/getPath";
export { openUrl } from "../links/openUrl";
export { getCallByPhoneNumber, openPhoneNumber } from "../links/phone";
export { downloadAndSharePDF, downloadPDF, getFilePathFromBlob } from "../pdf/downloads";
export { requestPermissionsForPDFView } from "../pdf/requestPermissionsForPDFView";
export {
  generatePDFStatementFileName,
  getScreenNameFromPDFStatementFileName,
} from "../pdf/statementNames";
export { capitalizeFirstLetterInLine } from "../text/capitalizeFirstLetterInLine";
export { ucFirst } from "../text/ucFirst";
