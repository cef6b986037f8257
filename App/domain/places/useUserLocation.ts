import type { MapPoint } from "@platform/MapView.types";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { getLocation } from "./getLocation";

/** Where the shopper is: read when the screen opens, and again on request. */
export function useUserLocation() {
  const [userCoordinates, setUserCoordinates] = useState<MapPoint>();
  const running = useRef<Promise<boolean>>(undefined);

  const read = async () => {
    const position = await getLocation();
    running.current = undefined;
    // One that can't be read now is still the last one known; one that may not be known is forgotten.
    if (position === null) return false;
    setUserCoordinates(position);
    return true;
  };

  /** Resolves to whether there is an answer, be it a refusal. */
  const fetchUserLocation = () => {
    if (!running.current) running.current = read();
    return running.current;
  };

  const fetchFirst = useEffectEvent(fetchUserLocation);
  useEffect(() => void fetchFirst(), []);

  return { userCoordinates, fetchUserLocation, hasUserLocationPermission: Boolean(userCoordinates) };
}
