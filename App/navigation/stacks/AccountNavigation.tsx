/*
 * Builds the account stack: the account page opens first, and the store locator and the shared
 * product screens can come above it. The navigator's white options hold for each screen until its
 * own options replace them key by key. productScreens goes in as a ready value, because a
 * navigator accepts only screens, groups and fragments as children and would refuse a component
 * there.
 */
import { defaultStackScreenOptionsWhite, HeaderStyles, onlyLeftOptions } from "@components/Headers";
import { AccountHeaderButtons } from "@components/Headers/AccountHeaderButtons";
import { createStackNavigator } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import type { ScreensIn } from "@routes/routeParams";
import { useTranslation } from "react-i18next";
import { backOrPush } from "../backOrPush";
import { inBoundary } from "../ScreenBoundary";
import { screen } from "../screenLoader";
import { productScreens } from "./productScreens";

const Stack = createStackNavigator<ScreensIn<"account">>();

export function AccountNavigation() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator
      screenLayout={inBoundary}
      initialRouteName={Routes.Account}
      screenOptions={defaultStackScreenOptionsWhite}
      UNSTABLE_router={backOrPush}
    >
      <Stack.Screen
        name={Routes.Account}
        getComponent={screen("AccountContainer")}
        options={{
          title: "",
          headerTitleAlign: "center",
          headerTitleStyle: HeaderStyles.title,
          // Returning null keeps the place empty, whereas undefined would ask the header for its
          // default back button.
          headerLeft: () => null,
          headerRight: () => <AccountHeaderButtons />,
        }}
      />
      <Stack.Screen
        name={Routes.StoreLocator}
        getComponent={screen("StoreLocatorContainer")}
        options={{ ...onlyLeftOptions, headerShadowVisible: false, title: t("store_locator") }}
      />
      {productScreens}
    </Stack.Navigator>
  );
}
