/*
 * Checks on a phone's navigator that `followScreen` and `TapGuard` together let one quick double
 * press leave only one screen. The container calls `followScreen` after each change of state, and
 * the test reads from the guard's outermost view whether touches are caught.
 */
import { showEarlyToast, tellOnScreen } from "@lib/ToastHelper";
import { TapGuard } from "@platform/TapGuard";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { navigationRef } from "@routes/RootNavigation";
import { act, render, screen } from "@testing-library/react-native";
import Toast from "react-native-toast-message";
import { holdBackKey } from "../../scripts/jest/holdBackKey";
import { followScreen } from "./followScreen";

const Stack = createStackNavigator();
/**
 * They become the initial state without an index, so the last one, PDP, is in front and two
 * presses could reach Home.
 */
const names = ["Home", "PLP", "PDP"];

test("two quick presses of the back key leave one screen; neither a touch nor its message reaches the next", async () => {
  const pressBackKey = holdBackKey();
  const takesTouch = () => screen.root?.props.onStartShouldSetResponderCapture();
  const inFront = () => navigationRef.getCurrentRoute()?.name;

  await render(
    <NavigationContainer
      ref={navigationRef}
      initialState={{ routes: names.map((name) => ({ name })) }}
      onStateChange={followScreen}
    >
      <TapGuard>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: "none" }}>
          {names.map((name) => (
            <Stack.Screen key={name} name={name}>
              {() => null}
            </Stack.Screen>
          ))}
        </Stack.Navigator>
      </TapGuard>
    </NavigationContainer>,
  );
  expect(takesTouch()).toBe(false);

  await pressBackKey();
  await pressBackKey();
  // The second press came too soon and was swallowed: PLP is in front, not Home, and touches are
  // still caught.
  expect([inFront(), takesTouch()]).toEqual(["PLP", true]);

  // After this pause a press counts again; without it the next one would be swallowed as well.
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(takesTouch()).toBe(false);
  const hide = jest.spyOn(Toast, "hide");
  showEarlyToast();
  tellOnScreen("Permite el acceso a tu ubicación");
  await pressBackKey();
  expect(inFront()).toBe("Home");
  // The message was told on PLP, so the change to Home hides it, and does so once.
  expect(hide).toHaveBeenCalledTimes(1);
});
