import { development } from "@config/development";
import i18n from "@locales/i18n";
import { localTranslations } from "@locales/localTranslations";
import { Routes } from "@navigation/RootNavigation";
import type { RouteParams } from "@navigation/routeParams";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import Toast from "react-native-toast-message";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { PushNotificationSettingsContainer } from "./PushNotificationSettingsContainer";
import { SettingsContainer } from "./SettingsContainer";

const Stack = createStackNavigator<RouteParams>();
const toast = jest.spyOn(Toast, "show").mockImplementation();
const permission = { permission: "default", requestPermission: jest.fn() };

const show = () =>
  render(
    <AppProviders>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ animation: "none" }}>
          <Stack.Screen name={Routes.Settings} component={SettingsContainer} />
          <Stack.Screen
            name={Routes.PushNotificationSettings}
            component={PushNotificationSettingsContainer}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </AppProviders>,
  );

beforeAll(() => i18n.addResources("es", "translation", localTranslations.resources.es));
beforeEach(() => {
  openSandbox();
  toast.mockClear();
  Object.assign(globalThis, { Notification: permission });
});
afterEach(cleanup);

test("only developers can try out the notice of a new version", () => {
  show();
  expect(screen.queryByText("Check for updates")).toBeNull();
  cleanup();
  Object.assign(development, {
    overrideRemoteConfig: true,
    overrideSHOW_DEVELOPER_MENU: true,
    SHOW_DEVELOPER_MENU: true,
  });
  show();
  expect(screen.getByText("Check for updates")).toBeTruthy();
});

test("the switch shows what the system allows, and never more", async () => {
  show();
  fireEvent.click(await screen.findByText("Notificaciones"));
  const notifications = await screen.findByRole<HTMLInputElement>("switch", {
    name: "Notificaciones generales",
  });
  permission.requestPermission.mockImplementation(async () => {
    permission.permission = "denied";
  });
  fireEvent.click(notifications);
  await waitFor(() => expect(permission.requestPermission).toHaveBeenCalledTimes(1));
  expect(notifications.checked).toBe(false);

  // From now on only the browser's own settings can change it.
  fireEvent.click(notifications);
  await waitFor(() => expect(toast.mock.lastCall?.[0].text1).toMatch(/ajustes/));
  permission.permission = "granted";
  fireEvent(document, new Event("visibilitychange"));
  await waitFor(() => expect(notifications.checked).toBe(true));
});
