/*
 * Looks a category up in the merged tree and shows its children as a sideways row of pictures.
 * With no id, no such category or no child that has an image, it renders nothing.
 */
import { getCategoryById } from "@domain/category/categoryTree";
import { sortCategories } from "@domain/category/sortCategories";
import { useMergedCategories } from "@domain/category/useMergedCategories";
import { tailwind } from "@lib/pure/tailwind";
import { ScrollView } from "react-native";
import { SubcategoryItem } from "./SubcategoryItem";

type SubcategoriesListProps = { categoryId?: string; onPress?: (id: string, name: string) => void };

/** The next level below a category, for those who want to look closer. */
export function SubcategoriesList({ categoryId, onPress }: SubcategoriesListProps) {
  const { mergedData } = useMergedCategories();
  const category = categoryId ? getCategoryById(mergedData, categoryId) : undefined;
  // Sorts a copy, so the merged tree keeps its own array as it is. Three children of which one
  // lacks an image give two items, numbered 0 and 1.
  const pictured = sortCategories([...(category?.categories ?? [])]).filter(({ image }) => image);
  if (pictured.length === 0) return null;

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={tailwind`gap-2 p-4`}>
      {pictured.map((data, index) => (
        <SubcategoryItem key={data.id} data={data} index={index} onPress={onPress} />
      ))}
    </ScrollView>
  );
}
