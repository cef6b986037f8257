import type { CmsCategories } from "./MergedCategory";
import { overrideOf } from "./mergeCategoryData";

/** The category whose banners it shows: its own, or those of the nearest one above that has some. */
export function findCategory(overrides: CmsCategories, categoryId: string) {
  const visited = new Set<string>();
  let id = categoryId;
  for (;;) {
    visited.add(id);
    const override = overrideOf(overrides, id);
    const parent = override?.useParentBanner === true ? override.parentId : undefined;
    if (!parent || visited.has(parent)) return override?.id ?? id;
    id = parent;
  }
}
