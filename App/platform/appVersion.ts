/*
 * Looks up the app's newest version in the phone's store and has it compared with the installed
 * one. On iOS it comes as JSON from Apple's lookup service, elsewhere it is read out of the Play
 * Store's page; either way a missing version rejects.
 */
import { applicationId } from "expo-application";
import { Platform } from "react-native";
import { compareToCurrent } from "./appVersion.current";
import type { LookUpVersion } from "./appVersion.types";
import { fetchWithTimeout } from "./fetchWithTimeout";

export { currentVersion, readableVersion } from "./appVersion.current";

export const lookUpVersion: LookUpVersion = () => (Platform.OS === "ios" ? askAppStore() : askPlayStore());

async function askAppStore() {
  const response = await fetchWithTimeout(
    `https://itunes.apple.com/lookup?bundleId=${applicationId}&country=mx`,
  );
  const { results } = await response.json();
  // Checked before the fields are read, so that an empty list gives this message and not a type
  // error.
  if (!results?.[0]) throw new Error("The App Store doesn't know the app.");
  return compareToCurrent(results[0].version, results[0].trackViewUrl);
}

/** The Play Store has no such service: its page holds the version in a list of its own. */
async function askPlayStore() {
  const storeUrl = `https://play.google.com/store/apps/details?id=${applicationId}&hl=es`;
  const page = await (await fetchWithTimeout(storeUrl)).text();
  // Takes the first match: `[[["2.10.1"]]` gives "2.10.1". Texts that aren't numbers joined by
  // dots are passed over.
  const version = /\[\[\["(\d+(?:\.\d+)*)"\]\]/.exec(page)?.[1];
  if (!version) throw new Error("The Play Store's page tells no version.");
  return compareToCurrent(version, storeUrl);
}
