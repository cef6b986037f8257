import { createStackNavigator } from "@react-navigation/stack";
import { AccountContainer } from "@screens/Account/AccountContainer";
import { StoreLocatorContainer } from "@screens/StoreLocator/StoreLocatorContainer";
import { useTranslation } from "react-i18next";
import { backOrPush } from "../backOrPush";
import { defaultStackScreenOptionsWhite, HeaderStyles, onlyLeftOptions } from "../headers";
import { AccountHeaderButtons } from "../headers/AccountHeaderButtons";
import { Routes } from "../RootNavigation";
import type { AccountParams } from "../routeParams";
import { inBoundary } from "../ScreenBoundary";

const Stack = createStackNavigator<AccountParams>();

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
        getComponent={() => AccountContainer}
        options={{
          title: "",
          headerTitleAlign: "center",
          headerTitleStyle: HeaderStyles.title,
          headerLeft: () => null,
          headerRight: () => <AccountHeaderButtons />,
        }}
      />
      <Stack.Screen
        name={Routes.StoreLocator}
        getComponent={() => StoreLocatorContainer}
        options={{ ...onlyLeftOptions, headerShadowVisible: false, title: t("store_locator") }}
      />
    </Stack.Navigator>
  );
}
