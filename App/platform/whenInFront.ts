import { AppState } from "react-native";

/** Nobody sees what an app shows in the background. Some wait for more: an iPhone's app begins as "inactive". */
export const whenInFront = (away: readonly unknown[] = ["background"]) =>
  new Promise<void>((resolve) => {
    if (!away.includes(AppState.currentState)) return resolve();
    const subscription = AppState.addEventListener("change", (state) => {
      if (state !== "active") return;
      subscription.remove();
      resolve();
    });
  });
