import { startCrashMonitor } from "@analytics/crashMonitor";
import "@platform/openingLink";
import { whenInFront } from "@platform/whenInFront";
import * as SplashScreen from "expo-splash-screen";
import { useEffect, useState } from "react";
import { AppState, Platform } from "react-native";

startCrashMonitor();
SplashScreen.preventAutoHideAsync();
SplashScreen.setOptions({ fade: true });

const load = () => (require("./begin") as typeof import("./begin")).default;

/**
 * A push can start the app on a locked phone, days before somebody opens it. Until then none of its modules load:
 * they would read stores that are shut, and ask for what is old by then. Browsers load pages in tabs behind.
 */
const isSeen = Platform.OS === "web" || AppState.currentState !== "background";
const early = isSeen ? load() : undefined; // its first requests go out before anything is drawn

export function Root() {
  const [App, setApp] = useState(() => early);
  useEffect(() => {
    if (!App) void whenInFront().then(() => setApp(load));
  }, [App]);
  return App && <App />;
}
