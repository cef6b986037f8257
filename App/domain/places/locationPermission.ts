import { ToastHelper } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import { hasServicesEnabledAsync, requestForegroundPermissionsAsync } from "expo-location";
import { Platform } from "react-native";

export type LocationRefusal =
  "permissionDenied" | "permissionDisabled" | "permissionDeniedByUser" | "permissionRevokedByUser";

type TellRefusal = (refusal: LocationRefusal) => string;

export const inOwnWords: TellRefusal = (refusal) => i18n.t(`location.${refusal}`);

/** Whether the app may know where the device is. Asks, and tells the shopper what a refusal means. */
export async function hasLocationPermission(textOf = inOwnWords) {
  if (Platform.OS === "ios") return hasPermissionIOS(textOf);
  const { status, canAskAgain } = await requestForegroundPermissionsAsync();
  if (status === "granted") return true;
  ToastHelper.error(textOf(canAskAgain ? "permissionDeniedByUser" : "permissionRevokedByUser"));
  return false;
}

export async function hasPermissionIOS(textOf = inOwnWords) {
  if (!(await hasServicesEnabledAsync())) {
    ToastHelper.error(textOf("permissionDisabled"));
    return false;
  }
  const { status } = await requestForegroundPermissionsAsync();
  if (status === "denied") ToastHelper.error(textOf("permissionDenied"));
  return status === "granted";
}
