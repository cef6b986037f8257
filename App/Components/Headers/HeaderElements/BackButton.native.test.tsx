/*
 * Runs the back button in a real stack navigator, with Android's back key simulated. One screen
 * holds the button; the screens below and above it draw nothing.
 */
import { platformOS } from "@lib/utils/platformOS";
import "@locales/i18n";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { act, render } from "@testing-library/react-native";
import { holdBackKey } from "../../../../scripts/jest/holdBackKey";
import { BackButton } from "./BackButton";

const Stack = createStackNavigator();
const Covering = () => null;

test("the back key tells the screen in front, by its latest callback, and still goes back", async () => {
  // The button listens for the key only on Android.
  jest.replaceProperty(platformOS, "isAndroid", true);
  const pressBackKey = holdBackKey();
  const told: string[] = [];
  const app = (step: string) => {
    return (
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: "none" }}>
          <Stack.Screen name={Routes.Home} component={Covering} />
          <Stack.Screen name={Routes.PDP}>
            {() => <BackButton onGoBack={() => told.push(step)} />}
          </Stack.Screen>
          <Stack.Screen name={Routes.Bag} component={Covering} />
        </Stack.Navigator>
      </NavigationContainer>
    );
  };
  const { rerender } = await render(app("first"));
  const open = (name: string) => act(() => navigationRef.navigate(name as never));
  const inFront = () => navigationRef.getRootState()?.routes.at(-1)?.name;

  await open(Routes.PDP);
  await open(Routes.Bag);
  await pressBackKey();
  // The key closed the bag; the button's screen was still mounted underneath, but not in front, so
  // it was told nothing.
  expect([inFront(), told]).toEqual([Routes.PDP, []]);

  // The listener is registered once per focus. Had it kept the callback of that moment, the list
  // would hold "first" instead of "latest".
  await rerender(app("latest"));
  await pressBackKey();
  expect([inFront(), told]).toEqual([Routes.Home, ["latest"]]);
});
