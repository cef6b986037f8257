import { analyticsEvents } from "@analytics";
import { push } from "@platform/push";
import { ConfigurationStorageKeys, setConfigurationItem } from "@storage";
import { getAppetize } from "@storage/getAppetize";
import { AppState } from "react-native";

let isWatching = false;

/** Records each return from the background, and clears the number on the app's icon. */
export function watchForeground() {
  if (isWatching) return; // Android can open the app anew in the same run
  isWatching = true;
  let last = AppState.currentState;
  AppState.addEventListener("change", (next) => {
    if (last === "background" && next === "active") {
      push.clearBadge();
      renewTime();
      void analyticsEvents.logAppOpen();
    }
    last = next;
  });
}

/** Phones keep an app for days: what is scheduled follows the day of the return, not that of the start. */
function renewTime() {
  const preview = getAppetize();
  if (preview)
    setConfigurationItem(ConfigurationStorageKeys.Appetize, { ...preview, timeOverride: Date.now() });
}
