import type { Point } from "@domain/places/MapGeocodingApi";
import type { MapAddress } from "@domain/places/mapGeocodeResponse";
import { createSlice } from "./createSlice";

export type MapState = {
  mapAddress: MapAddress | null;
  fetching: boolean;
  latlng: MapAddress | null;
  error: unknown;
};

const INITIAL_STATE: MapState = { mapAddress: null, fetching: false, latlng: null, error: null };

/** The last geocoding answers: the address of a point, and the places of an address. */
export const mapSlice = createSlice("map", INITIAL_STATE, {
  mapAddressRequest: (_point: Point) => ({ fetching: true }),
  mapAddressSuccess: (mapAddress: MapAddress) => ({ fetching: false, mapAddress }),
  mapAddressFailure: (error?: unknown) => ({ fetching: false, error }),
  latlngRequest: (_place: { address: string }) => ({ fetching: true }),
  latlngSuccess: (latlng: MapAddress) => ({ fetching: false, latlng }),
  latlngFailure: (error?: unknown) => ({ fetching: false, error, latlng: null }),
});

export const {
  mapAddressRequest,
  mapAddressSuccess,
  mapAddressFailure,
  latlngRequest,
  latlngSuccess,
  latlngFailure,
} = mapSlice.actions;

type State = { map: MapState };

export const GetMapAddressSelectors = {
  getMapAddress: ({ map }: State) => map.mapAddress,
  isFetching: ({ map }: State) => map.fetching,
  getError: ({ map }: State) => map.error,
  getLatLng: ({ map }: State) => map.latlng,
};
