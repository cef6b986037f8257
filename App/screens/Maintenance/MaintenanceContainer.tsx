import { Text } from "@components/DesignSystem/Text/Text";
import { RemoteComponent } from "@components/RemoteComponent/RemoteComponent";
import { tailwind } from "@lib/tailwind";
import * as SplashScreen from "expo-splash-screen";
import { useEffect } from "react";
import { View } from "react-native";

/** Stands in place of the whole app while the shop is closed for maintenance. */
export function MaintenanceContainer() {
  // Otherwise the navigation does it, and there is none.
  useEffect(() => SplashScreen.hide(), []);
  return <RemoteComponent path="Components/MaintenanceContainer" fallback={<MaintenanceMessage />} />;
}

const MaintenanceMessage = () => (
  <View style={tailwind`flex-1 items-center justify-center bg-white`}>
    <Text className="px-6 text-center text-black">Estamos en mantenimiento, perdon por las molestias.</Text>
  </View>
);
