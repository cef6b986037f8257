import { Button } from "@components/DesignSystem/Button/Button";
import { Text } from "@components/DesignSystem/Text/Text";
import { RemoteComponent } from "@components/RemoteComponent/RemoteComponent";
import { refreshRemoteConfig, useRemoteConfig } from "@config/remoteConfig";
import { tailwind } from "@lib/pure/tailwind";
import { focusManager } from "@tanstack/react-query";
import * as SplashScreen from "expo-splash-screen";
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";

/** Stands in place of the whole app while the shop is closed for maintenance. */
export function MaintenanceContainer({ onDeveloperMenu }: { onDeveloperMenu: () => void }) {
  const { t } = useTranslation();
  const isDeveloper = useRemoteConfig("SHOW_DEVELOPER_MENU");
  // Otherwise the navigation does it, and there is none.
  useEffect(() => SplashScreen.hide(), []);
  // What closed the shop may be old; who keeps the app open learns of the end on coming back to it.
  useEffect(() => {
    refreshRemoteConfig();
    return focusManager.subscribe((isInFront) => isInFront && refreshRemoteConfig());
  }, []);
  return (
    <>
      <RemoteComponent path="Components/MaintenanceContainer" fallback={<MaintenanceMessage />} />
      {isDeveloper && (
        <SafeAreaView edges={["bottom"]} style={tailwind`bg-white p-4`}>
          <Button title={t("_dev_menu")} variant="tertiary" onPress={onDeveloperMenu} />
        </SafeAreaView>
      )}
    </>
  );
}

const MaintenanceMessage = () => (
  <View style={tailwind`flex-1 items-center justify-center bg-white`}>
    <Text className="px-6 text-center text-black">Estamos en mantenimiento, perdon por las molestias.</Text>
  </View>
);
