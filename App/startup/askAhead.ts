import { askForRemoteConfig } from "@config/remoteConfig";
import { askForTexts } from "@domain/content/updateRemoteLocales";

/** What the first screen waits for is on its way while the rest of the app still loads. */
export function askAhead() {
  askForRemoteConfig();
  askForTexts();
}
