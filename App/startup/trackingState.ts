import { PermissionStatus, requestTrackingPermissionsAsync } from "expo-tracking-transparency";

/** May the shopper's use of the app be recorded? Systems that don't ask allow it. */
export async function getTrackingServiceState() {
  try {
    const { status } = await requestTrackingPermissionsAsync();
    return status === PermissionStatus.GRANTED;
  } catch (cause) {
    throw new Error("The tracking permission could not be asked for", { cause });
  }
}
