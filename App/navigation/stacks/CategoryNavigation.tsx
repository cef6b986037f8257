import { createStackNavigator } from "@react-navigation/stack";
import { useTranslation } from "react-i18next";
import { backOrPush } from "../backOrPush";
import {
  categoryOptions,
  HeaderRight,
  HeaderStyles,
  HiddenHeaderOptions,
  ImageSearchResultsOptions,
  PDPOptions,
  PLPOptions,
  SearchOptions,
} from "../headers";
import { PlaceholderScreen } from "../PlaceholderScreen";
import { Routes } from "../RootNavigation";
import type { CategoryParams } from "../routeParams";
import { productId, productListId } from "./identities";

const Stack = createStackNavigator<CategoryParams>();

export function CategoryNavigation() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator
      screenOptions={{
        headerStyle: HeaderStyles.header,
        headerShadowVisible: false,
        headerTitleAlign: "center",
        headerTitleStyle: HeaderStyles.title,
      }}
      UNSTABLE_router={backOrPush}
    >
      <Stack.Screen
        name={Routes.CategoryList}
        component={PlaceholderScreen}
        options={{
          title: t("commercial.tab.shop"),
          headerLeft: () => null,
          headerRight: () => <HeaderRight showSearch showBag />,
        }}
      />
      <Stack.Screen
        name={Routes.CategoryLevelTwo}
        component={PlaceholderScreen}
        options={({ route }) => categoryOptions({ categoryRoute: route })}
      />
      <Stack.Screen
        name={Routes.CategoryDeepLinkScreen}
        component={PlaceholderScreen}
        options={HiddenHeaderOptions}
      />
      <Stack.Screen
        name={Routes.CategoryLevelThree}
        component={PlaceholderScreen}
        options={({ route }) => categoryOptions({ categoryRoute: route })}
      />
      <Stack.Screen
        name={Routes.CategoryLandingScreen}
        component={PlaceholderScreen}
        options={({ route }) => categoryOptions({ categoryRoute: route })}
      />
      <Stack.Screen
        name={Routes.PLP}
        component={PlaceholderScreen}
        options={PLPOptions}
        getId={productListId}
      />
      <Stack.Screen
        name={Routes.PDP}
        component={PlaceholderScreen}
        options={PDPOptions()}
        getId={productId}
      />
      <Stack.Screen name={Routes.Search} component={PlaceholderScreen} options={SearchOptions} />
      <Stack.Screen
        name={Routes.ImageSearchResults}
        component={PlaceholderScreen}
        options={ImageSearchResultsOptions}
      />
    </Stack.Navigator>
  );
}
