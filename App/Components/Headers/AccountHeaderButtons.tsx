/*
 * Lays out the account header's buttons in a row: a bell that opens the notifications, then the
 * settings icon, which handles its own press.
 */
import { useSignedInCustomer } from "@domain/clients/asker";
import { tailwind } from "@lib/pure/tailwind";
import { useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import { View } from "react-native";
import { HeaderButton } from "../DesignSystem/HeaderButton/HeaderButton";
import { SettingIcon } from "./HeaderElements";

/** Guests have no messages, so they see no bell. */
export function AccountHeaderButtons() {
  const navigation = useNavigation();
  // A missing customer counts as a guest, so the bell appears only once the hook gives one, and
  // goes again when it no longer does.
  const isGuest = !useSignedInCustomer();
  return (
    <View style={tailwind`flex-row items-center`}>
      {!isGuest && (
        <View style={tailwind`mr-4`}>
          <HeaderButton
            variant="notification"
            testId="ecommerce-header-notification"
            onPress={() => navigation.navigate(Routes.Notifications)}
          />
        </View>
      )}
      <SettingIcon />
    </View>
  );
}
