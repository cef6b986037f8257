import { createStackNavigator } from "@react-navigation/stack";
import { CategoryLandingScreen } from "@screens/Category/CategoryLandingScreen";
import { PromotionsContainer } from "@screens/Home/PromotionsContainer";
import { ImageSearchResultsContainer } from "@screens/ImageSearchResults/ImageSearchResultsContainer";
import { PDPContainer } from "@screens/PDP/PDPContainer";
import { PLPContainer } from "@screens/PLP/PLPContainer";
import { SearchContainer } from "@screens/Search/SearchContainer";
import { backOrPush } from "../backOrPush";
import {
  categoryOptions,
  defaultStackScreenOptions,
  HomeOptions,
  ImageSearchResultsOptions,
  PDPOptions,
  PLPOptions,
  SearchOptions,
} from "../headers";
import { Routes } from "../RootNavigation";
import type { HomeParams } from "../routeParams";
import { inBoundary } from "../ScreenBoundary";
import { productId, productListId } from "./identities";

const Stack = createStackNavigator<HomeParams>();

export const HomeNavigation = () => (
  <Stack.Navigator
    screenLayout={inBoundary}
    initialRouteName={Routes.Home}
    screenOptions={defaultStackScreenOptions}
    UNSTABLE_router={backOrPush}
  >
    <Stack.Screen name={Routes.Home} getComponent={() => PromotionsContainer} options={HomeOptions} />
    <Stack.Screen name={Routes.Search} getComponent={() => SearchContainer} options={SearchOptions} />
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
    <Stack.Screen
      name={Routes.ImageSearchResults}
      getComponent={() => ImageSearchResultsContainer}
      options={ImageSearchResultsOptions}
    />
    <Stack.Screen
      name={Routes.CategoryLandingScreen}
      getComponent={() => CategoryLandingScreen}
      options={({ route }) => categoryOptions({ categoryRoute: route })}
    />
  </Stack.Navigator>
);
