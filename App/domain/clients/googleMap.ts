import { settings } from "@config/settings";
import axios from "axios";

/** Geocoding. */
export const googleMap = axios.create({
  baseURL: `${settings.geocoding}/maps/api/geocode/`,
  params: { key: settings.googleMapKey },
});
