import { createStackNavigator } from "@react-navigation/stack";
import { PromotionsContainer } from "@screens/Home/PromotionsContainer";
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
import { screen } from "../screenLoader";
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
    <Stack.Screen name={Routes.Search} getComponent={screen("SearchContainer")} options={SearchOptions} />
    <Stack.Screen
      name={Routes.PLP}
      getComponent={screen("PLPContainer")}
      options={PLPOptions}
      getId={productListId}
    />
    <Stack.Screen
      name={Routes.PDP}
      getComponent={screen("PDPContainer")}
      options={PDPOptions()}
      getId={productId}
    />
    <Stack.Screen
      name={Routes.ImageSearchResults}
      getComponent={screen("ImageSearchResultsContainer")}
      options={ImageSearchResultsOptions}
    />
    <Stack.Screen
      name={Routes.CategoryLandingScreen}
      getComponent={screen("CategoryLandingScreen")}
      options={({ route }) => categoryOptions({ categoryRoute: route })}
    />
  </Stack.Navigator>
);
