import { analyticsEvents } from "@analytics";
import { push } from "@platform/push";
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
      void analyticsEvents.logAppOpen();
    }
    last = next;
  });
}
