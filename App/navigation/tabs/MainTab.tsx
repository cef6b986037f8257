/*
 * Lays the shop's stacks side by side under a custom tab bar, with the home stack in front at
 * first. useTabPress emits a press before it navigates, so the listener here hears of it first: it
 * logs the press, counts it for the developer menu and may cancel it. Android's back key goes
 * through the tabs in the order in which they were visited.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { TabMenuIds } from "@lib/testIds";
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { Routes } from "@routes/RootNavigation";
import type { MainTabParams } from "@routes/routeParams";
import { afterScreens, forgetTap } from "../afterScreens";
import { inBoundary } from "../ScreenBoundary";
import { AccountNavigation } from "../stacks/AccountNavigation";
import { BagNavigation } from "../stacks/BagNavigation";
import { CategoryNavigation } from "../stacks/CategoryNavigation";
import { FavoritesNavigation } from "../stacks/FavoritesNavigation";
import { HomeNavigation } from "../stacks/HomeNavigation";
import { CustomTabBar } from "./CustomTabBar";
import { NullScreen } from "./NullScreen";
import { useDeveloperMenuTaps } from "./useDeveloperMenuTaps";

const Tab = createBottomTabNavigator<MainTabParams, typeof Routes.MainNavigation>();

/**
 * The record has to name every tab of MainTabParams, so a new tab doesn't compile until its label
 * is settled. The bag has none, as tabLooks gives it no button to press.
 */
const pressLabels: Record<keyof MainTabParams, string | undefined> = {
  [Routes.HomeNavigation]: AnalyticsScreenNames.Home,
  [Routes.CategoryNavigation]: AnalyticsScreenNames.Categories,
  [Routes.CreditNavigation]: AnalyticsScreenNames.Tarjeta,
  [Routes.FavoritesNavigation]: AnalyticsScreenNames.Favorites,
  [Routes.AccountNavigation]: AnalyticsScreenNames.Account,
  [Routes.BagNavigation]: undefined,
};

/** The shop. */
export function MainTab() {
  // One counter serves all the tabs, which is what lets a press on another tab set the count of
  // home presses back to zero.
  const countTap = useDeveloperMenuTaps();
  return (
    <Tab.Navigator
      screenLayout={inBoundary}
      id={Routes.MainNavigation}
      initialRouteName={Routes.HomeNavigation}
      backBehavior="history"
      UNSTABLE_router={afterScreens}
      screenOptions={{ headerShown: false }}
      screenListeners={({ route }) => ({
        // Presses that open no tab here, such as the card's or a guest's on the favorites, are
        // logged as well, since the event goes out before useTabPress decides where to go.
        tabPress(event) {
          forgetTap();
          analyticsEvents.logInteraction(pressLabels[route.name], AnalyticsScreenNames.Home);
          // Has to run synchronously: a preventDefault after emit has returned would come too late
          // to stop the navigation.
          countTap(route.name, event);
        },
      })}
      tabBar={(props) => <CustomTabBar {...props} />}
    >
      <Tab.Screen
        name={Routes.HomeNavigation}
        options={{ tabBarButtonTestID: TabMenuIds.home }}
        getComponent={() => HomeNavigation}
      />
      <Tab.Screen
        name={Routes.CategoryNavigation}
        options={{ tabBarButtonTestID: TabMenuIds.shop }}
        getComponent={() => CategoryNavigation}
      />
      <Tab.Screen name={Routes.CreditNavigation} component={NullScreen} />
      <Tab.Screen
        name={Routes.FavoritesNavigation}
        getComponent={() => FavoritesNavigation}
        options={{ title: "favorites.title", tabBarButtonTestID: TabMenuIds.cart }}
      />
      <Tab.Screen
        name={Routes.AccountNavigation}
        options={{ tabBarButtonTestID: TabMenuIds.account }}
        getComponent={() => AccountNavigation}
      />
      <Tab.Screen name={Routes.BagNavigation} getComponent={() => BagNavigation} />
    </Tab.Navigator>
  );
}
