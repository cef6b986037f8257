/*
 * Builds the stack that begins at the home screen and leads on to search, product lists, products,
 * image search results and category landings. The screens share the default header options and add
 * their own, and backOrPush is the router that answers the stack's navigation actions. For PLP and
 * PDP an id made by getId tells two screens of one name apart.
 */
import { createStackNavigator } from "@react-navigation/stack";
import { WelcomeScreen } from "../../screens/Welcome/WelcomeScreen";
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
import { PlaceholderScreen } from "../PlaceholderScreen";
import { Routes } from "../RootNavigation";
import type { HomeParams } from "../routeParams";
import { productId, productListId } from "../stacks/identities";

/**
 * Made once, outside the component: a navigator created during render would be a new component
 * type each time, and its screens would lose their state.
 */
const Stack = createStackNavigator<HomeParams>();

export const HomeNavigation = () => (
  <Stack.Navigator
    initialRouteName={Routes.Home}
    screenOptions={defaultStackScreenOptions}
    UNSTABLE_router={backOrPush}
  >
    <Stack.Screen name={Routes.Home} component={WelcomeScreen} options={HomeOptions} />
    <Stack.Screen name={Routes.Search} component={PlaceholderScreen} options={SearchOptions} />
    <Stack.Screen
      name={Routes.PLP}
      component={PlaceholderScreen}
      options={PLPOptions}
      getId={productListId}
    />
    <Stack.Screen name={Routes.PDP} component={PlaceholderScreen} options={PDPOptions()} getId={productId} />
    <Stack.Screen
      name={Routes.ImageSearchResults}
      component={PlaceholderScreen}
      options={ImageSearchResultsOptions}
    />
    <Stack.Screen
      name={Routes.CategoryLandingScreen}
      component={PlaceholderScreen}
      options={({ route }) => categoryOptions({ categoryRoute: route })}
    />
  </Stack.Navigator>
);
