import { joining } from "@lib/pure/promises";
import type { MapPoint } from "@platform/MapView.types";
import { useEffect, useState } from "react";
import { getLocation } from "./getLocation";

/** Where the shopper is: read when the screen opens, and again on request. */
export function useUserLocation() {
  const [userCoordinates, setUserCoordinates] = useState<MapPoint>();

  /** Resolves to whether there is an answer, be it a refusal. */
  const [fetchUserLocation] = useState(() =>
    joining(async () => {
      const position = await getLocation();
      // One that can't be read now is still the last one known; one that may not be known is forgotten.
      if (position === null) return false;
      setUserCoordinates(position);
      return true;
    }),
  );
  useEffect(() => void fetchUserLocation(), [fetchUserLocation]);

  return { userCoordinates, fetchUserLocation, hasUserLocationPermission: Boolean(userCoordinates) };
}
