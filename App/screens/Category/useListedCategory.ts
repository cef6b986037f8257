import { getCategoryById } from "@domain/category/categoryTree";
import { useMergedCategories } from "@domain/category/useMergedCategories";
import type { ScreenParams } from "@routes/screenParams";

/** The category as the tree has it now: it may have changed since the screen was opened. */
export function useListedCategory({ categoryId, category }: ScreenParams["CategoryLevelTwo"]) {
  const { mergedData } = useMergedCategories();
  return getCategoryById(mergedData, categoryId) ?? category;
}
