import { queryClient } from "@domain/queryClient";
import { clearStoredData, setAuthCredentials } from "@domain/session";
import { navigationRef, Routes } from "@navigation/RootNavigation";
import type { RouteParams } from "@navigation/routeParams";
import { AlertHost } from "@platform/alert";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { AsyncStorageKeys, getAsyncStorageItemBoolean } from "@storage";
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { ForgotPasswordContainer } from "../ForgotPassword/ForgotPasswordContainer";
import { SubscriptionPreferences } from "../SubscriptionPreferences/SubscriptionPreferences";
import { ChangePasswordWebView } from "./ChangePasswordWebView";

const Stack = createStackNavigator<RouteParams>();
const Nothing = () => null;

type Page = "ChangePasswordWebView" | "ForgotPassword" | "SubscriptionPreferences";

/** Opens a page above two other screens. Returns what tells the app where the page goes. */
async function open(name: Page) {
  const routes = [Routes.Main, Routes.Settings, name].map((route) => ({ name: route }));
  const { container } = render(
    <AppProviders>
      <NavigationContainer ref={navigationRef} initialState={{ index: 2, routes }}>
        <Stack.Navigator screenOptions={{ animation: "none" }}>
          <Stack.Screen name={Routes.Main} component={Nothing} />
          <Stack.Screen name={Routes.Settings} component={Nothing} />
          <Stack.Screen name={Routes.ChangePasswordWebView} component={ChangePasswordWebView} />
          <Stack.Screen name={Routes.ForgotPassword} component={ForgotPasswordContainer} />
          <Stack.Screen name={Routes.SubscriptionPreferences} component={SubscriptionPreferences} />
        </Stack.Navigator>
      </NavigationContainer>
      <AlertHost />
    </AppProviders>,
  );
  const frame = await waitFor(() => {
    const found = container.querySelector("iframe");
    if (!found) throw new Error("No page yet");
    return found;
  });
  const source = frame.contentWindow;
  return (type: "follow" | "navigation", path: string) => {
    const url = new URL(path, frame.src).href;
    act(
      () =>
        void window.dispatchEvent(
          new MessageEvent("message", { source, data: JSON.stringify({ type, url }) }),
        ),
    );
  };
}

const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const isGuest = () => getAsyncStorageItemBoolean(AsyncStorageKeys.isGuest);

beforeEach(async () => {
  const sandbox = openSandbox();
  queryClient.clear();
  await clearStoredData();
  const session = sandbox.world.sessions.login("ana@marvosa.test", "Marvosa#2027");
  if (session) await setAuthCredentials(session, false);
});
afterEach(cleanup);

test.each<[Page, string, string[]]>([
  ["SubscriptionPreferences", "/cuenta", [Routes.Main, Routes.Settings]],
  ["ChangePasswordWebView", "/perfil", [Routes.Main, Routes.Settings]],
  ["ForgotPassword", "/login", [Routes.Main]], // where its sign-in is
])("%s leaves once, however often %s is told", async (name, path, left) => {
  const tell = await open(name);
  for (const type of ["follow", "follow", "navigation"] as const) tell(type, path);
  await waitFor(() => expect(routes()).toEqual(left), { timeout: 3000 });
  expect(isGuest()).toBe(false);
});

test("whoever closes the page right after the change has to sign in again too", async () => {
  const tell = await open("ChangePasswordWebView");
  tell("navigation", "/cuenta");
  expect(isGuest()).toBe(false);
  act(() => navigationRef.goBack());
  fireEvent.click(await screen.findByRole("button"));
  await waitFor(() => expect(isGuest()).toBe(true));
  expect(screen.queryByRole("button")).toBeNull();
  expect(routes()).toEqual([Routes.Main, Routes.Settings]);
});
