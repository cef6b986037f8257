import { flag, number, record, type Shaped, tableOf, text } from "@lib/pure/shapes";
import { categoryName } from "../clients/ocapiShapes";

/** What the content server says about a category; it may also add one of its own. */
const cmsCategory = record(
  {},
  {
    id: text,
    name: categoryName,
    image: text,
    parent_category_id: text,
    c_showInMenu: flag,
    c_alternativeDisplayName: categoryName,
    parentId: text,
    hide: flag,
    local: flag,
    useParentBanner: flag,
    showImage: flag,
    url: text,
    order: number,
  },
);
export type CmsCategory = Shaped<typeof cmsCategory>;

/** By the category's id, with "_" for each "." in it. */
export const cmsCategories = tableOf(cmsCategory);
export type CmsCategories = Shaped<typeof cmsCategories>;

/** A category of the shop with the content server's changes, and its subcategories. */
export type MergedCategory = CmsCategory & { categories: MergedCategory[] };
