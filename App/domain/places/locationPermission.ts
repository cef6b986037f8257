import { tellOnScreen } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import { hasServicesEnabledAsync, requestForegroundPermissionsAsync } from "expo-location";
import { Dimensions, Platform } from "react-native";

export type LocationRefusal =
  "permissionDenied" | "permissionDisabled" | "permissionDeniedByUser" | "permissionRevokedByUser";

type TellRefusal = (refusal: LocationRefusal) => string;

export const inOwnWords: TellRefusal = (refusal) => i18n.t(`location.${refusal}`);

/** In the middle, over the map: above it stands the field for an address, the other way to find a place. */
export const tellOverMap = (text: string) =>
  tellOnScreen(text, { topOffset: Dimensions.get("window").height / 2 });

/** Whether the app may know where the device is. Asks, and tells the shopper what a refusal means. */
export async function hasLocationPermission(textOf = inOwnWords) {
  if (Platform.OS === "ios") return hasPermissionIOS(textOf);
  const { status, canAskAgain } = await requestForegroundPermissionsAsync();
  if (status === "granted") return true;
  tellOverMap(textOf(canAskAgain ? "permissionDeniedByUser" : "permissionRevokedByUser"));
  return false;
}

export async function hasPermissionIOS(textOf = inOwnWords) {
  if (!(await hasServicesEnabledAsync())) {
    tellOverMap(textOf("permissionDisabled"));
    return false;
  }
  const { status } = await requestForegroundPermissionsAsync();
  if (status === "denied") tellOverMap(textOf("permissionDenied"));
  return status === "granted";
}
