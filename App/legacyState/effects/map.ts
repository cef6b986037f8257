/*
 * Looks up places with the geocoding service and puts the mapped result into the map slice, or the
 * body of the refused answer as its error.
 */
import type { Answer } from "@domain/clients/answer";
import { MapGeocodingApi } from "@domain/places/MapGeocodingApi";
import { type GeocodeAnswer, mapGeocodeResponse } from "@domain/places/mapGeocodeResponse";
import { call, put } from "redux-saga/effects";
import {
  latlngFailure,
  type latlngRequest,
  latlngSuccess,
  mapAddressFailure,
  type mapAddressRequest,
  mapAddressSuccess,
} from "../map";

export function* getMapAddress({ payload }: ReturnType<typeof mapAddressRequest>) {
  // The method is handed to `call` without its client, so it must not rely on `this`.
  const { ok, data }: Answer<GeocodeAnswer> = yield call(MapGeocodingApi.create().getMapAddress, payload);
  yield put(ok ? mapAddressSuccess(mapGeocodeResponse(data)) : mapAddressFailure(data));
}

/**
 * Goes from an address, such as `{ address: "Reforma" }`, to its point, while `getMapAddress`
 * starts from latitude and longitude.
 */
export function* getReverseGeocode({ payload }: ReturnType<typeof latlngRequest>) {
  const { ok, data }: Answer<GeocodeAnswer> = yield call(MapGeocodingApi.create().getLatLng, payload);
  yield put(ok ? latlngSuccess(mapGeocodeResponse(data)) : latlngFailure(data));
}
