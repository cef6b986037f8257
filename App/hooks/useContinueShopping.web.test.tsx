/*
 * Builds a small tab navigator with the button in the bag, walks through some tabs, presses the
 * button and checks which tab is in front. The real navigators are used because the hook depends
 * on the history they keep.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Button } from "react-native";
import { useContinueShopping } from "./useContinueShopping";

const Tabs = createBottomTabNavigator();
const Stack = createStackNavigator();
const Nothing = () => null;
const Bag = () => <Button title="Seguir comprando" onPress={useContinueShopping()} />;

/**
 * The bag sits in a stack inside its tab, so the hook has to reach the tabs through a parent.
 */
function BagStack() {
  return (
    <Stack.Navigator>
      <Stack.Screen name={Routes.Bag} component={Bag} />
    </Stack.Navigator>
  );
}

// In the second row the categories come before the favourites. Only the tab right before the bag
// counts, so the result is home and not the categories.
test.each([
  ["the categories", [Routes.CategoryNavigation], Routes.CategoryNavigation],
  ["the favourites", [Routes.CategoryNavigation, Routes.FavoritesNavigation], Routes.HomeNavigation],
  ["nowhere", [], Routes.HomeNavigation],
])("from %s", async (_, visited, expected) => {
  const ref = createNavigationContainerRef<ParamListBase>();
  render(
    <NavigationContainer ref={ref}>
      <Tabs.Navigator
        id={Routes.MainNavigation as never}
        initialRouteName={visited.length ? Routes.HomeNavigation : Routes.BagNavigation}
        backBehavior="history"
      >
        <Tabs.Screen name={Routes.HomeNavigation} component={Nothing} />
        <Tabs.Screen name={Routes.CategoryNavigation} component={Nothing} />
        <Tabs.Screen name={Routes.FavoritesNavigation} component={Nothing} />
        <Tabs.Screen name={Routes.BagNavigation} component={BagStack} />
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  // For "nowhere" the bag is the initial tab already, so the history has no earlier entry.
  for (const tab of [...visited, Routes.BagNavigation]) ref.navigate(tab);

  fireEvent.click(await screen.findByText("Seguir comprando"));

  await waitFor(() => expect(ref.getState()?.routes[ref.getState().index]?.name).toBe(expected));
});
