import { settings } from "@config/settings";
import { decodeLine } from "@lib/decodeLine";
import type { MapPoint } from "@platform/MapView.types";
import { useQuery } from "@tanstack/react-query";
import { googleMap } from "../clients/googleMap";

type DirectionsAnswer = {
  status: string;
  error_message?: string;
  routes: { overview_polyline: { points: string } }[];
};

const text = ({ latitude, longitude }: MapPoint) => `${latitude},${longitude}`;

/** The way by car, as points. The service refuses with a good answer that says why. */
export const useDirections = (origin: MapPoint, destination: MapPoint) =>
  useQuery({
    queryKey: ["directions", text(origin), text(destination)],
    queryFn: async () => {
      const { data } = await googleMap.get<DirectionsAnswer>(
        `${settings.geocoding}/maps/api/directions/json`,
        { params: { origin: text(origin), destination: text(destination) } },
      );
      const [route] = data.routes;
      if (!route) throw new Error(data.error_message ?? data.status);
      return decodeLine(route.overview_polyline.points);
    },
    staleTime: Number.POSITIVE_INFINITY,
  });
