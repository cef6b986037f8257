/** What components delivered by the content server may import as "@domain/product": names here never change. */
export { getColors } from "./getColors";
export { productsKeys } from "./productsKeys";
export { useGetProductsQuery } from "./useGetProductsQuery";
export { useProductDetailQuery } from "./useProductDetailQuery";
export { useProductSearchQuery } from "./useProductSearchQuery";
