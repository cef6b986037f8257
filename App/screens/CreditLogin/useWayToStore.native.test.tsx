/*
 * Checks the hardware back key with a real stack navigator, where the sign-in screen is the first
 * route. One screen is put above it to show that its handler keeps quiet while it is out of focus.
 */
import "@locales/i18n";
import { platformOS } from "@lib/utils/platformOS";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { navigationRef, Routes } from "@routes/RootNavigation";
import type { RouteParams, ScreenProps } from "@routes/routeParams";
import { act, render } from "@testing-library/react-native";
import { holdBackKey } from "../../../scripts/jest/holdBackKey";
import { useWayToStore } from "./useWayToStore";

const Stack = createStackNavigator<RouteParams>();
const Other = () => null;

function Entry({ navigation }: ScreenProps<"LoginContainer">) {
  useWayToStore(navigation);
  return null;
}

test("the back key leads to the shop, also with nothing below, and not from a screen above", async () => {
  // Without this the hook would not listen for the key at all.
  jest.replaceProperty(platformOS, "isAndroid", true);
  const pressBackKey = holdBackKey();
  const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: "none" }}>
        <Stack.Screen name={Routes.LoginContainer} component={Entry} />
        <Stack.Screen name={Routes.Benefits} component={Other} />
        <Stack.Screen name={Routes.Main} component={Other} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigationRef.navigate(Routes.Benefits));
  // Benefits is in front, so this press just closes it.
  await pressBackKey();
  expect(routes()).toEqual([Routes.LoginContainer]);
  await pressBackKey();
  // Nothing lay below the sign-in screen, yet the second press reaches Main, which replaces it.
  expect(routes()).toEqual([Routes.Main]);
});
