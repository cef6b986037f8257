/*
 * Shows a map around the store and, once useDirections has delivered its points, the route to it.
 * If the lookup fails the map stays, and a toast tells of it.
 */
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import AppConfig from "@config/appConfig";
import { tellFailure } from "@domain/clients/tellFailure";
import { useDirections } from "@domain/stores/useDirections";
import { tailwind } from "@lib/pure/tailwind";
import { ToastHelper } from "@lib/ToastHelper";
import { MapView } from "@platform/MapView";
import type { ScreenProps } from "@routes/routeParams";
import { Colors } from "@themes";
import { useEffect } from "react";
import { useWindowDimensions } from "react-native";

/** The way by car from the shopper to a store. */
export function MapDirectionContainer({ route }: ScreenProps<"MapDirection">) {
  const { origin, destination } = route.params;
  const { width, height } = useWindowDimensions();
  const { data: points, error } = useDirections(origin, destination);

  // Depends on the error alone, so one error is told once and not again at each render.
  useEffect(() => {
    if (!error) return;
    const hasNoRoute = error.message.includes("ZERO_RESULTS");
    if (hasNoRoute) ToastHelper.error("Sorry, we could not determine the route to the store.");
    else tellFailure(); // the map service's own words are for developers
  }, [error]);

  // A twentieth of the window on each side keeps the line off the edges: 400 by 800 gives margins
  // of 20 and 40. They follow the window when it turns.
  const margins = { horizontal: width / 20, vertical: height / 20 };
  return (
    <ScreenView>
      <MapView
        region={{ ...destination, ...AppConfig.map }}
        route={points && { points, color: Colors.pink, width: 3, margins }}
        style={tailwind`flex-1`}
      />
    </ScreenView>
  );
}
