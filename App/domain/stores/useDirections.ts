/*
 * Fetches the ways between two points from the map service and gives the first as decoded points.
 * The query key holds both points as text, so equal coordinates share one answer whichever objects
 * carry them, and that answer never goes stale.
 */
import { settings } from "@config/settings";
import { decodeLine } from "@lib/decodeLine";
import { judge, listOf, record, text } from "@lib/pure/shapes";
import type { MapPoint } from "@platform/MapView.types";
import { useQuery } from "@tanstack/react-query";
import { googleMap } from "../places/googleMap";

const directions = record(
  {},
  {
    status: text,
    error_message: text,
    routes: listOf(record({ overview_polyline: record({ points: text }) })),
  },
);

const written = ({ latitude, longitude }: MapPoint) => `${latitude},${longitude}`;

/** The way by car, as points. The service refuses with a good answer that says why. */
export const useDirections = (origin: MapPoint, destination: MapPoint) =>
  useQuery({
    queryKey: ["directions", written(origin), written(destination)],
    queryFn: async () => {
      const { data } = await googleMap.get(`${settings.geocoding}/maps/api/directions/json`, {
        params: { origin: written(origin), destination: written(destination) },
      });
      const { routes, status, error_message } = judge(data, directions);
      const route = routes?.[0];
      // An empty list of routes and a missing one both end here, which makes the query fail; the
      // status speaks where no message came.
      if (!route) throw new Error(error_message ?? status);
      return decodeLine(route.overview_polyline.points);
    },
    staleTime: Number.POSITIVE_INFINITY,
  });
