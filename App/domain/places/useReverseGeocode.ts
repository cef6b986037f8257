/*
 * Looks up places by address or by point. Both ways go through geocode, which checks the answer
 * against geocodeAnswer before mapping it, and TanStack Query keeps the results under separate
 * keys for the two kinds.
 */
import { judge } from "@lib/pure/shapes";
import type { MapPoint } from "@platform/MapView.types";
import { queryOptions, useQuery } from "@tanstack/react-query";
import { googleMap } from "./googleMap";
import { geocodeAnswer, type MapAddress, mapGeocodeResponse } from "./mapGeocodeResponse";

/**
 * Stands in while a request runs. Its empty list differs from an answer without a match, which has
 * no results at all.
 */
const NOTHING_YET: MapAddress = { results: [] };

async function geocode(params: Record<string, string>) {
  const { data } = await googleMap.get("json", { params });
  return mapGeocodeResponse(judge(data, geocodeAnswer));
}

export const placesOfAddress = (address: string) =>
  queryOptions({
    queryKey: ["reverse-geocode", address],
    queryFn: () => geocode({ address, region: "mx", components: "country:MX" }),
  });

/** The places in Mexico that a text may mean. Asked anew for every text, known or not. */
export const useReverseGeocode = ({ address }: { address: string }) =>
  useQuery({ ...placesOfAddress(address), staleTime: 0, placeholderData: NOTHING_YET });

/** What stands at a point. */
export const useGetMapAddressFromCoordinate = ({ latitude, longitude }: MapPoint) =>
  useQuery({
    queryKey: ["map-address", String(latitude), String(longitude)],
    // Unlike a search by address, this one isn't limited to Mexico.
    queryFn: () => geocode({ latlng: `${latitude},${longitude}` }),
    placeholderData: NOTHING_YET,
  });
