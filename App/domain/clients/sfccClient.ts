import { settings } from "@config/settings";
import axios from "axios";
import { withBearer } from "./bearer";
import { onResponseRejected } from "./onResponseRejected";

/** The commerce platform's Shopper APIs. A full address can't lead the shopper's token to another server. */
export const sfccClient = axios.create({
  baseURL: settings.shopperApi,
  allowAbsoluteUrls: false,
  timeout: 50_000, // changes of a basket take turns, and one without an end would hold up all others
});
sfccClient.interceptors.request.use(withBearer);
sfccClient.interceptors.response.use(undefined, onResponseRejected);
