import { createStackNavigator } from "@react-navigation/stack";
import { FavoritesContainer } from "@screens/Favorites/FavoritesContainer";
import { useTranslation } from "react-i18next";
import { backOrPush } from "../backOrPush";
import { defaultStackScreenOptions, HeaderStyles } from "../headers";
import { BagIcon } from "../headers/HeaderElements";
import { Routes } from "../RootNavigation";
import type { FavoritesParams } from "../routeParams";
import { inBoundary } from "../ScreenBoundary";

const Stack = createStackNavigator<FavoritesParams>();

export function FavoritesNavigation() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator
      screenLayout={inBoundary}
      screenOptions={{
        ...defaultStackScreenOptions,
        title: t("favorites.title"),
        headerRight: () => <BagIcon />,
      }}
      UNSTABLE_router={backOrPush}
    >
      <Stack.Screen
        name={Routes.Favorites}
        getComponent={() => FavoritesContainer}
        options={{
          headerStyle: HeaderStyles.header,
          headerTitleStyle: HeaderStyles.title,
          headerShadowVisible: false,
          headerLeft: () => null,
        }}
      />
    </Stack.Navigator>
  );
}
