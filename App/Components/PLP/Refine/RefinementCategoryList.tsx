/*
 * Walks the category tree one level at a time, with the current category as the selected radio and
 * its children below it. Pressing a child makes it the one category filter and pushes this screen
 * again; pressing the current category goes up a level in place. The position is kept in the route
 * params, while the choice is a draft in useFilterSort until it is saved. Hit counts come from the
 * category refinement, matched to the tree by id.
 */
import { Loader } from "@components/DesignSystem/Loader/Loader";
import { getCategoryById, parentIdOf } from "@domain/category/categoryTree";
import type { MergedCategory } from "@domain/category/MergedCategory";
import { sortCategories } from "@domain/category/sortCategories";
import { useMergedCategories } from "@domain/category/useMergedCategories";
import { convertRefinementsToMap, type RefinementValue } from "@domain/filters/convertRefinementsToMap";
import { toFilterValue } from "@domain/filters/refinementKinds";
import { useFilterSort } from "@domain/filters/useFilterSort";
import { AppConstants } from "@lib/AppConstants";
import { tailwind } from "@lib/pure/tailwind";
import { Routes } from "@routes/RootNavigation";
import { useTranslation } from "react-i18next";
import { ScrollView, View } from "react-native";
import { RefinementDetailItem } from "./RefinementDetailItem";
import type { Refinements, RefineScreenProps } from "./refineParams";
import { SaveBar } from "./SaveBar";

const { REFINEMENT_CATEGORY_ID } = AppConstants;

type RefinementCategoryListProps = RefineScreenProps & {
  refinements: Refinements;
  onSavePress: () => void;
  isImageSearchResults?: boolean;
};

/** One step of the way through the categories: the current one, and what is below it. */
export function RefinementCategoryList(props: RefinementCategoryListProps) {
  const { navigation, route, refinements, onSavePress } = props;
  const { categoryId, initialCategoryId } = route.params ?? {};
  const { t } = useTranslation();
  const { mergedData, isLoading } = useMergedCategories();
  const { handleSelectFilter, handleRemoveFilter } = useFilterSort(props);

  const current = categoryId ? getCategoryById(mergedData, categoryId) : undefined;
  // Sorts a copy, so the category data shared through the hook keeps its order. Without a current
  // category the top level is listed.
  const below = sortCategories([...(current?.categories ?? mergedData)]);
  const offered = convertRefinementsToMap(
    refinements.find(({ attributeId }) => attributeId === REFINEMENT_CATEGORY_ID),
  );

  const select = ({ id = "", name }: MergedCategory) =>
    handleSelectFilter({
      filterValue: toFilterValue({ value: id, label: name ?? "" }),
      name: "Category",
      refinementId: REFINEMENT_CATEGORY_ID,
      multi: false,
    });

  function goDown({ value }: RefinementValue) {
    // The row hands back a refinement value, whose value is the category id. The category itself
    // is looked up for its name, and an id that isn't below the current one does nothing.
    const category = below.find(({ id }) => id === value);
    if (!category) return;
    select(category);
    // Pushing adds a screen of the same route, so each step down has its own entry to go back
    // from; navigate would only change the params of this one.
    navigation.push(Routes.RefinementCategoryList, { categoryId: category.id, initialCategoryId });
  }

  function goUp() {
    if (!current || current.id === initialCategoryId) return navigation.popToTop();
    const parentId = parentIdOf(current);
    const parent = getCategoryById(mergedData, parentId);
    if (parent && parentId !== initialCategoryId) select(parent);
    // Back at the list's own category, or above all of them: there is none to narrow it to.
    else handleRemoveFilter(REFINEMENT_CATEGORY_ID);
    // Changes this screen instead of popping it. A pop would fire beforeRemove, and its listener
    // in RefineNavigation would undo the parent that was just selected.
    navigation.setParams({ categoryId: parentId, initialCategoryId });
  }

  // A category that the current products don't offer has no item, which leaves its row visible but
  // disabled.
  const rowOf = ({ id = "", name }: MergedCategory) => ({ item: offered.get(id), label: name });

  return (
    <>
      <ScrollView role="radiogroup" aria-label={t("plp.refinementCategory.title")} style={tailwind`flex-1`}>
        {current && <RefinementDetailItem {...rowOf(current)} isSelected onPress={goUp} />}
        {below.map((category) => (
          <RefinementDetailItem
            key={`${category.id}-${category.name}`}
            {...rowOf(category)}
            isChild={!!current}
            onPress={goDown}
          />
        ))}
      </ScrollView>
      {isLoading && (
        <View style={tailwind`absolute inset-0 justify-center`}>
          <Loader />
        </View>
      )}
      <SaveBar navigation={navigation} onSavePress={onSavePress} />
    </>
  );
}
