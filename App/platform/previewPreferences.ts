/*
 * Reads the preferences of a preview session as a table of texts, from the defaults on iOS and
 * from a preference file elsewhere.
 */
import { Directory, File, Paths } from "expo-file-system";
import { Platform, Settings } from "react-native";
import type { ReadPreviewPreferences } from "./previewPreferences.types";

const KEYS = [
  "isAppetize",
  "isPublished",
  "isArchived",
  "timeOverride",
  "appId",
  "env",
  "timezoneOffset",
  "timezone",
];

export const readPreviewPreferences: ReadPreviewPreferences = async () =>
  Platform.OS === "ios" ? readDefaults() : readPreferenceFile();

function readDefaults() {
  // Unset keys drop out here, or `String` would make "null" of them; false stays, as "false".
  const entries = KEYS.map((key) => [key, Settings.get(key)]).filter(([, value]) => value != null);
  return Object.fromEntries(entries.map(([key, value]) => [key, String(value)]));
}

/** Android keeps named preferences as XML beside the app's files. */
async function readPreferenceFile() {
  const file = new File(new Directory(Paths.document).parentDirectory, "shared_prefs", "prefs.db.xml");
  if (!file.exists) return {};
  // A value stands either in an attribute or between the tags, so just one of the last two groups
  // matches.
  const entries = (await file.text()).matchAll(/name="(\w+)"(?: value="([^"]*)"|>([^<]*)<)/g);
  return Object.fromEntries(Array.from(entries, ([, key, value, text]) => [key, value ?? text ?? ""]));
}
