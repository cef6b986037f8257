import { startCrashMonitor } from "@analytics/crashMonitor";
import "@platform/openingLink";
import { whenInFront } from "@platform/whenInFront";
import * as SplashScreen from "expo-splash-screen";
import { type ComponentType, useEffect, useState } from "react";
import { AppState, Platform } from "react-native";

startCrashMonitor();
SplashScreen.preventAutoHideAsync();
SplashScreen.setOptions({ fade: true });

const load = () => (require("./begin") as typeof import("./begin")).default;

function LaterApp() {
  const [App, setApp] = useState<ComponentType>();
  useEffect(() => void whenInFront().then(() => setApp(load)), []);
  return App && <App />;
}

/**
 * A push can start the app on a locked phone, days before somebody opens it. Until then none of its modules load:
 * they would read stores that are shut, and ask for what is old by then. Browsers load pages in tabs behind.
 */
const isSeen = Platform.OS === "web" || AppState.currentState !== "background";
export const Root = isSeen ? load() : LaterApp;
