/** What components delivered by the content server may import as "@domain/recentlyViewedProducts". */
export { recentlyViewedState } from "./recentlyViewedState";
export { useRecentlyViewedProductsQuery } from "./useRecentlyViewedProductsQuery";
