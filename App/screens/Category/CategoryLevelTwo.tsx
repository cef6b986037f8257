/*
 * Lists a category's subcategories with their pictures, below a row that opens the whole category.
 * The category comes from the route's params by way of `useListedCategory`, and taps go to
 * `useOpenCategory` with level 2 as their origin.
 */
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { displayName } from "@domain/category/categoryNames";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/pure/tailwind";
import type { ScreenProps } from "@routes/routeParams";
import { useTranslation } from "react-i18next";
import { ScrollView } from "react-native";
import { LevelTwoRow } from "./LevelTwoRow";
import { getConfigValue } from "./layoutValues";
import { useListedCategory } from "./useListedCategory";
import { useOpenCategory } from "./useOpenCategory";

const contentStyle = {
  ...tailwind`column`,
  paddingTop: getConfigValue("containerPaddingTop"),
  paddingBottom: getConfigValue("bottomPadding"),
};

/**
 * The row for everything takes index 0, so the first subcategory gets 1 and the indexes stay
 * distinct. A subcategory's picture needs `showImage` to be exactly true; a missing flag leaves it
 * out. Its arrow appears just when it has subcategories of its own, whereas the first row has one
 * regardless.
 */
export function CategoryLevelTwo({ route: { params } }: ScreenProps<"CategoryLevelTwo">) {
  const { t } = useTranslation();
  const category = useListedCategory(params);
  const { openCategory, openAll } = useOpenCategory(2);
  useLogScreenAnalytics(params.title);

  return (
    <ScreenView containerClassName="bg-white">
      <ScrollView contentContainerStyle={contentStyle}>
        <LevelTwoRow
          index={0}
          name={t("clp.viewAll")}
          image={category.image}
          hasMore
          onPress={() => openAll(category)}
        />
        {category.categories.map((subcategory, index) => (
          <LevelTwoRow
            key={`${subcategory.parentId}-${subcategory.id}`}
            index={index + 1}
            name={displayName(subcategory)}
            image={subcategory.showImage === true ? subcategory.image : undefined}
            hasMore={subcategory.categories.length > 0}
            onPress={() => openCategory(subcategory)}
          />
        ))}
      </ScrollView>
    </ScreenView>
  );
}
