/*
 * Lists the subcategories of a third-level category below a row that opens all of it. The category
 * is found from the route's params, and taps go to `useOpenCategory`, which is told that they come
 * from level 3.
 */
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { displayName } from "@domain/category/categoryNames";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/pure/tailwind";
import type { ScreenProps } from "@routes/routeParams";
import { useTranslation } from "react-i18next";
import { ScrollView } from "react-native";
import { LevelThreeRow } from "./LevelThreeRow";
import { getConfigValue } from "./layoutValues";
import { useListedCategory } from "./useListedCategory";
import { useOpenCategory } from "./useOpenCategory";

/**
 * Built once when the module loads, so each render passes the same object.
 */
const contentStyle = {
  ...tailwind`column`,
  paddingTop: getConfigValue("containerPaddingTopLevelThree"),
  paddingBottom: getConfigValue("bottomPadding"),
};

/**
 * The row for everything hands over the category itself, the others their own subcategory. Their
 * keys join `parentId` and `id`, so one id under two parents still gives two keys.
 */
export function CategoryLevelThree({ route: { params } }: ScreenProps<"CategoryLevelThree">) {
  const { t } = useTranslation();
  const category = useListedCategory(params);
  const { openCategory, openAll } = useOpenCategory(3);
  useLogScreenAnalytics(params.title);

  return (
    <ScreenView containerClassName="bg-white">
      <ScrollView contentContainerStyle={contentStyle}>
        <LevelThreeRow name={t("clp.viewAll")} onPress={() => openAll(category)} />
        {category.categories.map((subcategory) => (
          <LevelThreeRow
            key={`${subcategory.parentId}-${subcategory.id}`}
            name={displayName(subcategory)}
            onPress={() => openCategory(subcategory)}
          />
        ))}
      </ScrollView>
    </ScreenView>
  );
}
