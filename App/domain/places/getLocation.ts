import { delayRejectPromise } from "@lib/pure/promises";
import i18n from "@locales/i18n";
import type { MapPoint } from "@platform/MapView.types";
import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
} from "expo-location";
import { hasLocationPermission, inOwnWords, tellOverMap } from "./locationPermission";

const TIMEOUT = 15_000;
const MAX_AGE = 10_000;

/** Where the device is: undefined when the app may not know, null when the position can't be read. */
export async function getLocation(textOf = inOwnWords): Promise<MapPoint | undefined | null> {
  try {
    if (!(await hasLocationPermission(textOf))) return undefined;
    const { coords } = await Promise.race([readPosition(), delayRejectPromise("late", TIMEOUT)]);
    return { latitude: coords.latitude, longitude: coords.longitude };
  } catch {
    const isOn = await hasServicesEnabledAsync().catch(() => true);
    tellOverMap(isOn ? i18n.t("location.timeout") : textOf("permissionDisabled"));
    return null;
  }
}

async function readPosition() {
  const known = await getLastKnownPositionAsync({ maxAge: MAX_AGE });
  // The browser has an age limit of its own, and without it would give a position of any day.
  const options = { accuracy: Accuracy.Highest, maximumAge: MAX_AGE };
  return known ?? getCurrentPositionAsync(options);
}
