/*
 * Draws the five tabs of the store-card section beneath a shared custom bar. Four of them hold a
 * stack of their own, while the commerce tab has only `NullScreen` for content. A press on any of
 * them is reported to analytics under a label looked up by route name.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { TabMenuIds } from "@lib/testIds";
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { Routes } from "@routes/RootNavigation";
import type { CreditTabParams } from "@routes/routeParams";
import { inBoundary } from "../ScreenBoundary";
import { CreditAccountNavigation } from "../stacks/CreditAccountNavigation";
import { CreditMoreNavigation } from "../stacks/CreditMoreNavigation";
import { PaymentsNavigation } from "../stacks/PaymentsNavigation";
import { ResumeNavigation } from "../stacks/ResumeNavigation";
import { CustomTabBar } from "./CustomTabBar";
import { NullScreen } from "./NullScreen";

/**
 * The second type argument ties the navigator to its `id`, by which screens further down can ask
 * for this parent.
 */
const Tab = createBottomTabNavigator<CreditTabParams, typeof Routes.CreditNavigation>();

/**
 * Keyed by all the tab names, so a tab added to `CreditTabParams` needs a label before this
 * compiles. Commerce has one too, since its presses are reported like the others.
 */
const pressLabels: Record<keyof CreditTabParams, string> = {
  [Routes.ResumeNavigation]: AnalyticsScreenNames.Resume,
  [Routes.PaymentsNavigation]: AnalyticsScreenNames.Payments,
  [Routes.MainNavigation]: AnalyticsScreenNames.Commerce,
  [Routes.CreditMoreNavigation]: AnalyticsScreenNames.More,
  [Routes.CreditAccountNavigation]: AnalyticsScreenNames.Account,
};

/** The store card. */
export function CreditTab() {
  // `getComponent` is called when a tab's content is drawn, and tabs are drawn on their first
  // visit by default.
  return (
    <Tab.Navigator
      screenLayout={inBoundary}
      id={Routes.CreditNavigation}
      initialRouteName={Routes.ResumeNavigation}
      screenOptions={{ headerShown: false }}
      screenListeners={({ route }) => ({
        // Takes no event and so can't prevent the default action: the report never holds up the
        // change of tab.
        tabPress() {
          analyticsEvents.logInteraction(pressLabels[route.name], AnalyticsScreenNames.MyMarvosaCards);
        },
      })}
      tabBar={(props) => <CustomTabBar {...props} />}
    >
      <Tab.Screen
        name={Routes.ResumeNavigation}
        options={{ tabBarButtonTestID: TabMenuIds.resume }}
        getComponent={() => ResumeNavigation}
      />
      <Tab.Screen
        name={Routes.PaymentsNavigation}
        options={{ tabBarButtonTestID: TabMenuIds.payments }}
        getComponent={() => PaymentsNavigation}
      />
      <Tab.Screen
        name={Routes.MainNavigation}
        options={{ tabBarButtonTestID: TabMenuIds.commerce }}
        component={NullScreen}
      />
      <Tab.Screen
        name={Routes.CreditMoreNavigation}
        options={{ tabBarButtonTestID: TabMenuIds.more }}
        getComponent={() => CreditMoreNavigation}
      />
      <Tab.Screen
        name={Routes.CreditAccountNavigation}
        options={{ tabBarButtonTestID: TabMenuIds.account }}
        getComponent={() => CreditAccountNavigation}
      />
    </Tab.Navigator>
  );
}
