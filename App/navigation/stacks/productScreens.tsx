import {
  categoryOptions,
  creditModalStackHeaderOptions,
  defaultStackScreenOptions,
  ImageSearchResultsOptions,
  PDPOptions,
  PLPOptions,
  SearchOptions,
} from "@components/Headers";
import { createStackNavigator } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import type { ScreenParams } from "@routes/screenParams";
import { screen } from "../screenLoader";

const { Group, Screen } = createStackNavigator<ScreenParams>();

/** In every stack of the shop, so that the shopper's tab stays, and in the root for those who are elsewhere. */
export const productScreens = (
  <Group
    screenOptions={{
      ...defaultStackScreenOptions,
      headerRight: undefined,
      presentation: "card", // on iPhones they would come as a sheet above one
    }}
  >
    <Screen name={Routes.Search} getComponent={screen("SearchContainer")} options={SearchOptions} />
    <Screen
      name={Routes.PLP}
      getComponent={screen("PLPContainer")}
      options={PLPOptions}
      // A list of another category or search, and another product, each get a screen of their own.
      getId={({ params }) => `${params?.categoryId ?? ""}-${params?.query ?? ""}`}
    />
    <Screen
      name={Routes.PDP}
      getComponent={screen("PDPContainer")}
      options={PDPOptions()}
      getId={({ params }) => params?.productId}
    />
    <Screen
      name={Routes.ImageSearchOverlay}
      getComponent={screen("ImageSearchOverlayContainer")}
      options={({ navigation }) => creditModalStackHeaderOptions(navigation)}
    />
    <Screen
      name={Routes.ImageSearchResults}
      getComponent={screen("ImageSearchResultsContainer")}
      options={ImageSearchResultsOptions}
    />
    <Screen
      name={Routes.CategoryLandingScreen}
      getComponent={screen("CategoryLandingScreen")}
      options={({ route }) => categoryOptions({ categoryRoute: route })}
    />
  </Group>
);
