/*
 * Lays the content server's overrides over the shop's tree and gives one flat list, from which the
 * tree is built anew. A walk through the shop's categories drops or changes each one, then the
 * added entries follow, and repeats under the same parent go last.
 */
import type { ShopCategory } from "../clients/ocapi.types";
import type { CmsCategories, CmsCategory } from "./MergedCategory";

/**
 * Override keys have "_" for each ".": "bags.new" is looked up as "bags_new".
 */
export const overrideOf = (overrides: CmsCategories, id: string) => overrides[id.replaceAll(".", "_")];

/** The shop's categories with the content server's changes, each before its subcategories; then the added ones. */
export function mergeCategoryData(categories: ShopCategory[], overrides: CmsCategories): CmsCategory[] {
  const merged: CmsCategory[] = [];
  // A stack, filled in reverse so that the first category is popped first. Subcategories go on
  // top, and so come before their parent's next sibling.
  const waiting = [...categories].reverse();
  for (let next = waiting.pop(); next; next = waiting.pop()) {
    const { categories: subcategories = [], ...category } = next;
    // Skipping here also leaves out everything below, as subcategories are only pushed further
    // down.
    if (!category.id || category.c_showInMenu !== true) continue;
    const override = overrideOf(overrides, category.id);
    if (override?.hide === true) continue;
    merged.push(override ? withOverride(category, override) : category);
    waiting.push(...[...subcategories].reverse());
  }
  const added = Object.values(overrides).filter((entry) => entry.local === true && entry.hide === false);
  return uniqueUnderParent([...merged, ...added]);
}

/**
 * The order of the fields matters: those after the two spreads win over the override, so the
 * parent is always the shop's.
 */
const withOverride = (category: Omit<ShopCategory, "categories">, override: CmsCategory): CmsCategory => ({
  ...category,
  ...override,
  parentId: category.parent_category_id,
  name: (override.local === true && override.name) || category.name,
  image: override.image || category.image,
});

function uniqueUnderParent(entries: CmsCategory[]) {
  const first = new Map<string, CmsCategory>();
  for (const entry of entries) {
    // The same id may stand under two parents, but once under each. The shop's entries come first
    // in the list, so they win over added ones.
    const place = JSON.stringify([entry.parentId, entry.id]);
    if (!first.has(place)) first.set(place, entry);
  }
  return [...first.values()];
}
