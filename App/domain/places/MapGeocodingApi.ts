import { settings } from "@config/settings";
import type { MapPoint } from "@platform/MapView.types";
import axios from "axios";
import { answerOf } from "../clients/answer";
import { googleMap } from "./googleMap";

const key = `key=${settings.googleMapKey}`;

function create() {
  const { baseURL, timeout } = googleMap.defaults;
  const client = axios.create({ baseURL, timeout, headers: { "Cache-Control": "no-cache" } });
  return Object.assign(client, {
    getMapAddress: ({ latitude, longitude }: MapPoint) =>
      answerOf(client.get(`json?latlng=${latitude},${longitude}&${key}`)),
    getLatLng({ address }: { address: string }) {
      const text = address.split(/\s/).map(encodeURIComponent).join("+");
      return answerOf(client.get(`json?address=${text}&region=mx&components=country:MX&${key}&language=es`));
    },
  });
}

/** The addresses of a point and the places of an address, in Mexico, for the older state: its requests never fail. */
export const MapGeocodingApi = { create };
