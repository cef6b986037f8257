/*
 * Mirrors in one switch whether the system allows notifications. The answer is read when the
 * screen mounts, at each change of the app's state and once a press on the switch has been dealt
 * with. The held state is a copy of the last answer, so a press never flips it directly: it goes
 * to the system's settings first and then asks again.
 */
import { AnalyticsScreenNames } from "@analytics";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { Toggle } from "@components/DesignSystem/Toggle/Toggle";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { noop } from "@lib/pure/noop";
import { tailwind } from "@lib/pure/tailwind";
import { push } from "@platform/push";
import { NotificationSettingsOpener } from "@platform/settingsOpeners";
import { useCallback, useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { AppState, ScrollView, View } from "react-native";
import { openSettings } from "./openSettings";

/**
 * The promise resolves even if the opener fails, since openSettings catches that and shows a
 * message, so the check chained to it still runs.
 */
const toggleNotificationPermission = () => openSettings(NotificationSettingsOpener);

/** Shows whether the system lets the app send notifications; only the system can change that. */
export function PushNotificationSettingsContainer() {
  const { t } = useTranslation();
  const [isEnabled, setIsEnabled] = useState(false);
  const label = t("_general_notifications");

  useLogScreenAnalytics(AnalyticsScreenNames.PushNotificationSettings);

  // Its identity stays the same between renders, so the effect below subscribes once. A failed
  // read changes nothing: the switch keeps its last value, or stays off if there was none.
  const check = useCallback(() => void push.isAllowed().then(setIsEnabled, noop), []);
  useEffect(() => {
    check();
    // The user may come back from the system's settings.
    const subscription = AppState.addEventListener("change", check);
    return () => subscription.remove();
  }, [check]);

  return (
    <ScreenView containerClassName="bg-background">
      <ScrollView contentContainerStyle={tailwind`column gap-3 p-4`}>
        <Text role="heading" fontWeight="medium" className="text-sm uppercase">
          {t("_push_notifications")}
        </Text>
        <View style={tailwind`flex-row items-center gap-4 bg-white p-4`}>
          <Text className="flex-1">{label}</Text>
          <Toggle
            aria-label={label}
            isEnabled={isEnabled}
            onSwitch={() => toggleNotificationPermission().then(check)}
          />
        </View>
        <Text className="text-xs text-gray15">{t("_general_notifications.description")}</Text>
      </ScrollView>
    </ScreenView>
  );
}
