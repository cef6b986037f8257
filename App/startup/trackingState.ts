import { PermissionStatus, requestTrackingPermissionsAsync } from "expo-tracking-transparency";
import { AppState, Platform } from "react-native";

const notYetInFront: unknown[] = ["unknown", "inactive", "background"];

/** An iPhone shows its questions only over an app in front. One that begins may not be there yet. */
export async function whenInFront() {
  if (Platform.OS !== "ios" || !notYetInFront.includes(AppState.currentState)) return;
  await new Promise<void>((resolve) => {
    const subscription = AppState.addEventListener("change", (state) => {
      if (state !== "active") return;
      subscription.remove();
      resolve();
    });
  });
}

/** May the shopper's use of the app be recorded? Systems that don't ask allow it. */
export async function getTrackingServiceState() {
  try {
    const { status } = await requestTrackingPermissionsAsync();
    return status === PermissionStatus.GRANTED;
  } catch (cause) {
    throw new Error("The tracking permission could not be asked for", { cause });
  }
}
