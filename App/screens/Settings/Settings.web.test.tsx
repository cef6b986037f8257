import "../../../scripts/jest/spanish";
import { development } from "@config/development";
import { Routes } from "@routes/RootNavigation";
import { cleanup, fireEvent, screen, waitFor } from "@testing-library/react";
import Toast from "react-native-toast-message";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { PushNotificationSettingsContainer } from "./PushNotificationSettingsContainer";
import { SettingsContainer } from "./SettingsContainer";

const toast = jest.spyOn(Toast, "show").mockImplementation();
/**
 * One object serves as the global Notification, so changing its permission field is seen by the
 * next read.
 */
const permission = { permission: "default", requestPermission: jest.fn() };

const show = () =>
  openScreens({
    [Routes.Settings]: SettingsContainer,
    [Routes.PushNotificationSettings]: PushNotificationSettingsContainer,
  });

beforeEach(() => {
  openSandbox();
  toast.mockClear();
  Object.assign(globalThis, { Notification: permission });
});

test("only developers can try out the notice of a new version", () => {
  show();
  expect(screen.queryByText("Check for updates")).toBeNull();
  // The first render has to go, or the second would stand beside it in the same document.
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
  // Refuses as a user would: the request resolves, but the permission is now denied.
  permission.requestPermission.mockImplementation(async () => {
    permission.permission = "denied";
  });
  fireEvent.click(notifications);
  await waitFor(() => expect(permission.requestPermission).toHaveBeenCalledTimes(1));
  expect(notifications.checked).toBe(false);

  // From now on only the browser's own settings can change it.
  fireEvent.click(notifications);
  // The opener now fails, and openSettings answers with the toast.
  await waitFor(() => expect(toast.mock.lastCall?.[0].text1).toMatch(/ajustes/));
  permission.permission = "granted";
  // On the web AppState reports this event as a change, which makes the screen read the permission
  // again.
  fireEvent(document, new Event("visibilitychange"));
  await waitFor(() => expect(notifications.checked).toBe(true));
});
