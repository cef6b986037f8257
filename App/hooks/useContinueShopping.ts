/*
 * Looks up the tab visited before the present one and returns there if it is a shopping tab,
 * otherwise to home. Without the tab navigator as a parent it goes to home through the main route.
 */
import {
  type NavigationProp,
  type ParamListBase,
  type TabNavigationState,
  useNavigation,
} from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";

type Tabs = NavigationProp<ParamListBase, string, string, TabNavigationState<ParamListBase>>;

const shoppingTabs: readonly string[] = [Routes.HomeNavigation, Routes.CategoryNavigation];

/** Back to the tab where the shopper was looking around: home or the categories. */
export function useContinueShopping() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();

  return () => {
    const tabs = navigation.getParent<Tabs>(Routes.MainNavigation);
    if (!tabs) return navigation.navigate(Routes.Main, { screen: Routes.HomeNavigation });

    const { history, routes } = tabs.getState();
    // The last entry is the tab in view, so -2 is the one before. With a single entry there is no
    // key, and home is chosen.
    const previousKey = history.at(-2)?.key;
    const previous = routes.find(({ key }) => key === previousKey)?.name ?? "";
    tabs.navigate(shoppingTabs.includes(previous) ? previous : Routes.HomeNavigation);
  };
}
