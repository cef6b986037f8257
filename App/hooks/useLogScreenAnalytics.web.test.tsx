/*
 * Mounts two screens in a real stack and moves between them, to tell apart what happens on the
 * first focus and on a return. The events are read from the records that the analytics of the test
 * write to.
 */
import { AnalyticsProvider, analyticsEvents } from "@analytics";
import { useRefreshOnFocus } from "@domain/useRefreshOnFocus";
import { records } from "@platform/records";
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, render } from "@testing-library/react";
import { useLogScreenAnalytics } from "./useLogScreenAnalytics";

const Stack = createStackNavigator();
const refresh = jest.fn();

/**
 * One screen uses both hooks, so that the same changes of focus reach the logging and the refresh.
 */
function Favorites() {
  useLogScreenAnalytics("Favoritos");
  useRefreshOnFocus(refresh);
  return null;
}

function Unnamed() {
  useLogScreenAnalytics("");
  return null;
}

test("a screen is logged each time it comes into focus, and refreshed only when the shopper returns", () => {
  const ref = createNavigationContainerRef<ParamListBase>();
  render(
    <AnalyticsProvider analytics={analyticsEvents}>
      <NavigationContainer ref={ref}>
        <Stack.Navigator>
          <Stack.Screen name="Favorites" component={Favorites} />
          <Stack.Screen name="Unnamed" component={Unnamed} />
        </Stack.Navigator>
      </NavigationContainer>
    </AnalyticsProvider>,
  );
  // Read anew at each call, as the records grow while the test goes on.
  const logged = () => records.events.map(({ params }) => params.screen_name);
  expect(logged()).toEqual(["favoritos"]);

  act(() => ref.navigate("Unnamed"));
  expect(logged()).toEqual(["favoritos"]);
  // The first focus doesn't count as a return, and neither does leaving.
  expect(refresh).not.toHaveBeenCalled();

  act(() => ref.goBack());
  expect(logged()).toEqual(["favoritos", "favoritos"]);
  expect(refresh).toHaveBeenCalledTimes(1);
});
