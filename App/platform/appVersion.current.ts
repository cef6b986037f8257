/*
 * Tells the installed version and compares it with one from a store by the first number alone.
 */
import { nativeApplicationVersion, nativeBuildVersion } from "expo-application";
import Constants from "expo-constants";
import type { StoreVersion } from "./appVersion.types";

export const currentVersion = nativeApplicationVersion ?? Constants.expoConfig?.version ?? "";

/** Version and build number, for people. */
export const readableVersion = [currentVersion, nativeBuildVersion].filter(Boolean).join(".");

export function compareToCurrent(latestVersion: string, storeUrl: string): StoreVersion {
  // Parsing stops at the first dot: "3.0" against "2.9" is 3 > 2, "2.10" against "2.9" is 2 > 2.
  // An empty version gives NaN, and no comparison with that is true.
  const isNeeded = Number.parseInt(latestVersion, 10) > Number.parseInt(currentVersion, 10);
  return { isNeeded, currentVersion, latestVersion, storeUrl };
}
