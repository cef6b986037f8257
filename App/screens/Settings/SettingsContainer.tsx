/*
 * Lists rows that lead on: one to the app's own screen for push notifications, one out to the
 * phone's settings, and two more that appear only while a remote flag is set. Nothing is stored
 * here; each press either navigates or runs an opener through openSettings, which turns a failure
 * into a message.
 */
import { AnalyticsScreenNames } from "@analytics";
import { MenuRow } from "@components/Account/MenuRow";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { useRemoteConfigValue } from "@config/remoteConfig";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/pure/tailwind";
import { AppSettingsOpener } from "@platform/settingsOpeners";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useVersionCheck } from "@routes/update/useVersionCheck";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { ScrollView } from "react-native";
import { openSettings } from "./openSettings";

/**
 * The route isn't needed, so the developer rows can share this type and be given just the
 * navigation.
 */
type Props = Pick<ScreenProps<"Settings">, "navigation">;

/** Leads to the settings of the app and of the phone. */
export function SettingsContainer({ navigation }: Props) {
  const { t } = useTranslation();
  // Read through a hook, while the rows that depend on it are mounted or left out in the markup
  // below.
  const isDeveloper = useRemoteConfigValue("SHOW_DEVELOPER_MENU");

  useLogScreenAnalytics(AnalyticsScreenNames.Settings);

  return (
    <ScreenView containerClassName="bg-background">
      <ScrollView contentContainerStyle={tailwind`column`}>
        <MenuRow
          name={t("_push_notifications")}
          icon={Icons.Notification}
          onPress={() => navigation.navigate(Routes.PushNotificationSettings)}
          testID="menu-settings-push-notification"
        />
        <MenuRow
          name={t("_phone_settings")}
          icon={Icons.PhoneSettings}
          onPress={() => openSettings(AppSettingsOpener)}
          testID="menu-settings-phone-settings"
        />
        {isDeveloper && <DeveloperRows navigation={navigation} />}
      </ScrollView>
    </ScreenView>
  );
}

/**
 * Sets both developer rows apart from those that shoppers see.
 */
const DEVELOPER_ROW = "border border-dashed bg-[#FAEED6]";

/** They try out the notice of a new version. */
function DeveloperRows({ navigation }: Props) {
  // This hook is the reason for a component of its own: hooks can't be called conditionally, and
  // here it runs only when the rows are mounted.
  const checkVersion = useVersionCheck();
  return (
    <>
      <MenuRow
        name="Navigate to Update Notification screen"
        icon={Icons.PhoneSettings}
        containerClassName={DEVELOPER_ROW}
        onPress={() => navigation.navigate(Routes.UpdateNotification)}
      />
      <MenuRow
        name="Check for updates"
        icon={Icons.PhoneSettings}
        containerClassName={DEVELOPER_ROW}
        onPress={() => checkVersion(navigation)}
      />
    </>
  );
}
