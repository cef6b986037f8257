import { createStackNavigator } from "@react-navigation/stack";
import { backOrPush } from "../backOrPush";
import { defaultStackScreenOptionsWhite, HeaderStyles, onlyLeftOptions } from "../headers";
import { PlaceholderScreen } from "../PlaceholderScreen";
import { Routes } from "../RootNavigation";
import type { AccountParams } from "../routeParams";
import { AccountHeaderButtons } from "./AccountHeaderButtons";

const Stack = createStackNavigator<AccountParams>();

export const AccountNavigation = () => (
  <Stack.Navigator
    initialRouteName={Routes.Account}
    screenOptions={defaultStackScreenOptionsWhite}
    UNSTABLE_router={backOrPush}
  >
    <Stack.Screen
      name={Routes.Account}
      component={PlaceholderScreen}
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
      component={PlaceholderScreen}
      options={{ ...onlyLeftOptions, headerShadowVisible: false }}
    />
  </Stack.Navigator>
);
