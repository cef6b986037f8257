import type { ShopCategory } from "../clients/ocapi.types";

/** What the content server says about a category; it may also add one of its own. */
export type CmsCategory = Partial<Omit<ShopCategory, "categories">> & {
  parentId?: string;
  hide?: boolean;
  local?: boolean;
  useParentBanner?: boolean;
  showImage?: boolean;
  url?: string;
  order?: number;
};

/** By the category's id, with "_" for each "." in it. */
export type CmsCategories = Record<string, CmsCategory>;

/** A category of the shop with the content server's changes, and its subcategories. */
export type MergedCategory = CmsCategory & { categories: MergedCategory[] };
