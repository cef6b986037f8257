import { settings } from "@config/settings";
import axios from "axios";

/** Geocoding. */
export const googleMap = axios.create({
  baseURL: `${settings.geocoding}/maps/api/geocode/`,
  timeout: 10_000,
  params: { key: settings.googleMapKey },
});
