import { Text } from "@components/DesignSystem/Text/Text";
import { RemoteComponent } from "@components/RemoteComponent/RemoteComponent";
import { refreshRemoteConfig } from "@config/remoteConfig";
import { tailwind } from "@lib/tailwind";
import { focusManager } from "@tanstack/react-query";
import * as SplashScreen from "expo-splash-screen";
import { useEffect } from "react";
import { View } from "react-native";

/** Stands in place of the whole app while the shop is closed for maintenance. */
export function MaintenanceContainer() {
  // Otherwise the navigation does it, and there is none.
  useEffect(() => SplashScreen.hide(), []);
  // Who keeps the app open learns of the end on coming back to it.
  useEffect(() => focusManager.subscribe((isInFront) => isInFront && refreshRemoteConfig()), []);
  return <RemoteComponent path="Components/MaintenanceContainer" fallback={<MaintenanceMessage />} />;
}

const MaintenanceMessage = () => (
  <View style={tailwind`flex-1 items-center justify-center bg-white`}>
    <Text className="px-6 text-center text-black">Estamos en mantenimiento, perdon por las molestias.</Text>
  </View>
);
