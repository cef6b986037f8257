import { applicationId } from "expo-application";
import { Linking, Platform } from "react-native";
import type { SettingsOpener } from "./settingsOpeners.types";

/** All settings of this app. */
export const AppSettingsOpener: SettingsOpener = { open: () => Linking.openSettings() };

/** Where the user changes whether this app may send notifications. */
export const NotificationSettingsOpener: SettingsOpener = {
  open: () =>
    Platform.OS === "android"
      ? Linking.sendIntent("android.settings.APP_NOTIFICATION_SETTINGS", [
          { key: "android.provider.extra.APP_PACKAGE", value: applicationId ?? "" },
        ])
      : Linking.openSettings(),
};
