import type { NavigationState } from "@react-navigation/native";
import { navigationRef } from "@routes/RootNavigation";
import { useEffect, useState } from "react";

/** The state of the root stack, for those who stand around the navigation container. */
export function useRootState() {
  const [state, setState] = useState<NavigationState>();

  useEffect(() => {
    const read = () => {
      if (navigationRef.isReady()) setState(navigationRef.getRootState());
    };
    read();
    const stops = [
      navigationRef.addListener("ready", read),
      navigationRef.addListener("state", read),
      // "state" comes when the new screen is drawn already: this draws it and what depends on it at once.
      navigationRef.addListener("__unsafe_action__", () => queueMicrotask(read)),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);

  return state;
}
