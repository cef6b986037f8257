import { whenInFront } from "@platform/whenInFront";
import { PermissionStatus, requestTrackingPermissionsAsync } from "expo-tracking-transparency";
import { Platform } from "react-native";

/** An iPhone shows its questions only over an app in front. One that begins may not be there yet. */
export const whenAskable = async () =>
  Platform.OS === "ios" ? whenInFront(["unknown", "inactive", "background"]) : undefined;

/** May the shopper's use of the app be recorded? Systems that don't ask allow it. */
export async function getTrackingServiceState() {
  try {
    const { status } = await requestTrackingPermissionsAsync();
    return status === PermissionStatus.GRANTED;
  } catch (cause) {
    throw new Error("The tracking permission could not be asked for", { cause });
  }
}
