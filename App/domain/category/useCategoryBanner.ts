import { useRemoteCategories } from "./categoryQueries";
import { findCategory } from "./findCategory";

/** Where the banners of a category's product list stand. */
export const useCategoryBanner = (categoryId = "") =>
  `category-${findCategory(useRemoteCategories().data, categoryId)}`;
