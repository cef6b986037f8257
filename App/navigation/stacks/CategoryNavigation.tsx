import { createStackNavigator } from "@react-navigation/stack";
import { useTranslation } from "react-i18next";
import { CategoryDeepLinkScreen } from "../../screens/Category/CategoryDeepLinkScreen";
import { CategoryLandingScreen } from "../../screens/Category/CategoryLandingScreen";
import { CategoryLevelThree } from "../../screens/Category/CategoryLevelThree";
import { CategoryLevelTwo } from "../../screens/Category/CategoryLevelTwo";
import { CategoryList } from "../../screens/Category/CategoryList";
import { ImageSearchResultsContainer } from "../../screens/ImageSearchResults/ImageSearchResultsContainer";
import { PDPContainer } from "../../screens/PDP/PDPContainer";
import { PLPContainer } from "../../screens/PLP/PLPContainer";
import { SearchContainer } from "../../screens/Search/SearchContainer";
import { backOrPush } from "../backOrPush";
import {
  categoryOptions,
  defaultStackScreenOptions,
  HeaderRight,
  HeaderStyles,
  HiddenHeaderOptions,
  ImageSearchResultsOptions,
  PDPOptions,
  PLPOptions,
  SearchOptions,
} from "../headers";
import { TwoLineTitle } from "../headers/TwoLineTitle";
import { Routes } from "../RootNavigation";
import type { CategoryParams } from "../routeParams";
import { inBoundary } from "../ScreenBoundary";
import { productId, productListId } from "./identities";

const Stack = createStackNavigator<CategoryParams>();

export function CategoryNavigation() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator
      screenLayout={inBoundary}
      screenOptions={{
        headerStyle: HeaderStyles.header,
        headerShadowVisible: false,
        headerTitle: (props) => <TwoLineTitle {...props} />,
        headerTitleAlign: "center",
        headerTitleStyle: HeaderStyles.title,
        cardStyle: defaultStackScreenOptions.cardStyle,
      }}
      UNSTABLE_router={backOrPush}
    >
      <Stack.Screen
        name={Routes.CategoryList}
        getComponent={() => CategoryList}
        options={{
          title: t("commercial.tab.shop"),
          headerLeft: () => null,
          headerRight: () => <HeaderRight showSearch showBag />,
        }}
      />
      <Stack.Screen
        name={Routes.CategoryLevelTwo}
        getComponent={() => CategoryLevelTwo}
        options={({ route }) => categoryOptions({ categoryRoute: route })}
      />
      <Stack.Screen
        name={Routes.CategoryDeepLinkScreen}
        getComponent={() => CategoryDeepLinkScreen}
        options={HiddenHeaderOptions}
      />
      <Stack.Screen
        name={Routes.CategoryLevelThree}
        getComponent={() => CategoryLevelThree}
        options={({ route }) => categoryOptions({ categoryRoute: route })}
      />
      <Stack.Screen
        name={Routes.CategoryLandingScreen}
        getComponent={() => CategoryLandingScreen}
        options={({ route }) => categoryOptions({ categoryRoute: route })}
      />
      <Stack.Screen
        name={Routes.PLP}
        getComponent={() => PLPContainer}
        options={PLPOptions}
        getId={productListId}
      />
      <Stack.Screen
        name={Routes.PDP}
        getComponent={() => PDPContainer}
        options={PDPOptions()}
        getId={productId}
      />
      <Stack.Screen name={Routes.Search} getComponent={() => SearchContainer} options={SearchOptions} />
      <Stack.Screen
        name={Routes.ImageSearchResults}
        getComponent={() => ImageSearchResultsContainer}
        options={ImageSearchResultsOptions}
      />
    </Stack.Navigator>
  );
}
