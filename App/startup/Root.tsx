import "@platform/openingLink";
import { whenInFront } from "@platform/whenInFront";
import * as SplashScreen from "expo-splash-screen";
import { lazy, Suspense } from "react";
import { Platform } from "react-native";

SplashScreen.preventAutoHideAsync();
SplashScreen.setOptions({ fade: true });

/**
 * A push can start the app on a locked phone, days before somebody opens it. Until then none of its modules load:
 * they would read stores that are shut, and ask for what is old by then. Browsers load pages in tabs behind.
 */
const beginning = (Platform.OS === "web" ? Promise.resolve() : whenInFront()).then(
  () => require("./begin") as typeof import("./begin"),
);
const App = lazy(() => beginning);

export const Root = () => (
  <Suspense>
    <App />
  </Suspense>
);
