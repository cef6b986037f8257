import { delayRejectPromise } from "@lib/promises";
import { ToastHelper } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import type { MapPoint } from "@platform/MapView.types";
import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from "expo-location";
import { hasLocationPermission } from "./locationPermission";

const TIMEOUT = 15_000;
const MAX_AGE = 10_000;

/** Where the device is: undefined when the app may not know, null when the position can't be read. */
export async function getLocation(
  ...texts: Parameters<typeof hasLocationPermission>
): Promise<MapPoint | undefined | null> {
  try {
    if (!(await hasLocationPermission(...texts))) return undefined;
    const { coords } = await Promise.race([
      readPosition(),
      delayRejectPromise(new Error(i18n.t("location.timeout")), TIMEOUT),
    ]);
    return { latitude: coords.latitude, longitude: coords.longitude };
  } catch (error) {
    const { message } = error as { message?: string };
    ToastHelper.error(message || i18n.t("something_went_wrong"));
    return null;
  }
}

async function readPosition() {
  const known = await getLastKnownPositionAsync({ maxAge: MAX_AGE });
  // The browser has an age limit of its own, and without it would give a position of any day.
  const options = { accuracy: Accuracy.Highest, maximumAge: MAX_AGE };
  return known ?? getCurrentPositionAsync(options);
}
