/*
 * Puts the splash into a real stack navigator under fake timers and compares the names of the open
 * routes before and after its time is up. The other screens render nothing, since only the
 * navigation state matters.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { navigationRef, Routes } from "@routes/RootNavigation";
import type { RouteParams } from "@routes/routeParams";
import { act, render } from "@testing-library/react";
import { navigate } from "../../../scripts/jest/navigate";
import { SplashScreen } from "./SplashScreen";

const Stack = createStackNavigator<RouteParams>();
const Nothing = () => null;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The async form lets promises settle between timers, and act applies the React updates they
 * cause.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/**
 * The state is given ready-made, so the splash can lie on other screens, or on none, without
 * navigating there first.
 */
function open(routes: { name: string; params?: object }[]) {
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes }}>
      <Stack.Navigator screenOptions={{ animation: "none" }}>
        <Stack.Screen name={Routes.Splash} component={SplashScreen} />
        {([Routes.Main, Routes.Bag, Routes.Credit] as const).map((name) => (
          <Stack.Screen key={name} name={name} component={Nothing} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

// The "9000" is a string, not a number, so the splash falls back to its 500 milliseconds.
test.each([
  [
    "opens its target in its own place",
    ["Bag"],
    { routeName: "Credit", splashDuration: 1000 },
    1000,
    ["Bag", "Credit"],
  ],
  ["goes back without a target", ["Bag"], { splashDuration: "9000" }, 500, ["Bag"]],
  ["opens the shop without a target and nothing below", [], undefined, 500, ["Main"]],
])("the splash %s", async (_case, below, params, duration, after) => {
  // Looks 50 milliseconds before and after the moment: for 500, at 450 and at 550.
  open([...below.map((name) => ({ name })), { name: Routes.Splash, params }]);
  await pass(duration - 50);
  expect(openScreens()).toEqual([...below, Routes.Splash]);
  await pass(100);
  expect(openScreens()).toEqual(after);
});

test("a screen that a link opens meanwhile stays in front", async () => {
  open([{ name: Routes.Splash, params: { routeName: Routes.Credit } }]);
  navigate(Routes.Bag);
  await pass(600);
  // Credit has taken the splash's place underneath, and Bag is still on top.
  expect(openScreens()).toEqual([Routes.Credit, Routes.Bag]);
});
