import type { CmsCategory, MergedCategory } from "./MergedCategory";

export const ROOT_CATEGORY_ID = "el-marvosa";

export const parentIdOf = ({ parentId, parent_category_id }: CmsCategory) =>
  parentId || parent_category_id || ROOT_CATEGORY_ID;

/** The top level of the tree. What hangs from a category that isn't there doesn't show. */
export function buildCategoryTree(entries: CmsCategory[]): MergedCategory[] {
  const lists = new Map<string, MergedCategory[]>();
  function below(id = "") {
    const list = lists.get(id) ?? [];
    lists.set(id, list);
    return list;
  }
  for (const entry of entries) below(parentIdOf(entry)).push({ ...entry, categories: below(entry.id) });
  return below(ROOT_CATEGORY_ID);
}

/** The first with this id, a category before its subcategories. */
export function getCategoryById(categories: MergedCategory[], id?: string): MergedCategory | undefined {
  // An added entry can hang below itself.
  const visited = new Set<string | undefined>();
  function find(list: MergedCategory[]): MergedCategory | undefined {
    for (const category of list) {
      if (category.id === id) return category;
      if (visited.has(category.id)) continue;
      visited.add(category.id);
      const found = find(category.categories);
      if (found) return found;
    }
    return undefined;
  }
  return find(categories);
}
