import type { MergedCategory } from "@domain/category/MergedCategory";
import { useHasCLPBanners } from "@domain/content/useHasCLPBanners";
import { CommonActions, useNavigation } from "@react-navigation/native";
import { type Destination, fromCategory, fromViewAll } from "./destinations";

/** What a tap on a category does, from the grid (1) or from the second or third level. */
export function useOpenCategory(level: 1 | 2 | 3) {
  const navigation = useNavigation();
  const { checkHasCLPBanners } = useHasCLPBanners();
  const open = (destination?: Destination) => {
    if (destination) navigation.dispatch(CommonActions.navigate(destination.name, destination.params));
  };
  return {
    openCategory: (category: MergedCategory) => open(fromCategory(level, category, checkHasCLPBanners)),
    openAll: (category: MergedCategory) => open(fromViewAll(category, checkHasCLPBanners)),
  };
}
