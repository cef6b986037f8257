/*
 * Holds the outcome of two lookups: the address of a map point, and the places found for an
 * address. A request raises `fetching`, and a success or failure lowers it. Both lookups share
 * that one flag and one `error`, while their answers lie in separate fields that the selectors
 * read back.
 */
import type { MapAddress } from "@domain/places/mapGeocodeResponse";
import type { MapPoint } from "@platform/MapView.types";
import { createSlice } from "./createSlice";

export type MapState = {
  /**
   * A failed request leaves the last address here.
   */
  mapAddress: MapAddress | null;
  fetching: boolean;
  /**
   * Back to null when its request fails, so old places don't stand in for the address just asked
   * about.
   */
  latlng: MapAddress | null;
  error: unknown;
};

const INITIAL_STATE: MapState = { mapAddress: null, fetching: false, latlng: null, error: null };

const withAnswer = (payload: MapAddress) => ({ payload });
const withFailure = (payload?: unknown) => ({ payload });

/** The last geocoding answers: the address of a point, and the places of an address. */
export const mapSlice = createSlice(
  INITIAL_STATE,
  (on) => ({
    mapAddressRequest: on((payload: MapPoint) => ({ payload }), { fetching: true }),
    mapAddressSuccess: on(withAnswer, ({ payload }) => ({ fetching: false, mapAddress: payload })),
    mapAddressFailure: on(withFailure, ({ payload }) => ({ fetching: false, error: payload })),
    latlngRequest: on((payload: { address: string }) => ({ payload }), { fetching: true }),
    latlngSuccess: on(withAnswer, ({ payload }) => ({ fetching: false, latlng: payload })),
    latlngFailure: on(withFailure, ({ payload }) => ({ fetching: false, error: payload, latlng: null })),
  }),
  "map",
);

export const {
  mapAddressRequest,
  mapAddressSuccess,
  mapAddressFailure,
  latlngRequest,
  latlngSuccess,
  latlngFailure,
} = mapSlice.creators;

/**
 * The selectors need the slice under the key `map`, where the root reducer mounts it.
 */
type State = { map: MapState };

export const GetMapAddressSelectors = {
  getMapAddress: ({ map }: State) => map.mapAddress,
  isFetching: ({ map }: State) => map.fetching,
  getError: ({ map }: State) => map.error,
  getLatLng: ({ map }: State) => map.latlng,
};
