import { startScreenTrace } from "@analytics/traces";
import { NavigationRouteContext } from "@react-navigation/native";
import { use, useEffect } from "react";

/** Measures how the screen is drawn, until it takes input or goes away. */
export function useScreenTrace(isOn: boolean, interactive = false) {
  const name = use(NavigationRouteContext)?.name;
  useEffect(() => {
    if (!isOn || !name || interactive) return;
    const trace = startScreenTrace(name);
    return () => {
      trace.then((running) => running.stop()).catch(() => undefined);
    };
  }, [isOn, name, interactive]);
}
