/*
 * Builds the favourites stack, which opens on Favorites because that is its first child. The
 * navigator gives its title and the bag icon to the product screens too, as far as those don't set
 * their own.
 */
import { defaultStackScreenOptions, HeaderStyles } from "@components/Headers";
import { BagIcon } from "@components/Headers/HeaderElements";
import { createStackNavigator } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import type { ScreensIn } from "@routes/routeParams";
import { useTranslation } from "react-i18next";
import { backOrPush } from "../backOrPush";
import { inBoundary } from "../ScreenBoundary";
import { screen } from "../screenLoader";
import { productScreens } from "./productScreens";

const Stack = createStackNavigator<ScreensIn<"favorites">>();

export function FavoritesNavigation() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator
      screenLayout={inBoundary}
      screenOptions={{
        ...defaultStackScreenOptions,
        title: t("favorites.title"),
        // Stands after the spread, so it wins over a headerRight in the default options.
        headerRight: () => <BagIcon />,
      }}
      UNSTABLE_router={backOrPush}
    >
      <Stack.Screen
        name={Routes.Favorites}
        getComponent={screen("FavoritesContainer")}
        options={{
          headerStyle: HeaderStyles.header,
          headerTitleStyle: HeaderStyles.title,
          headerShadowVisible: false,
          // Only this first screen drops the button on the left; the product screens keep theirs,
          // which leads back here.
          headerLeft: () => null,
        }}
      />
      {productScreens}
    </Stack.Navigator>
  );
}
