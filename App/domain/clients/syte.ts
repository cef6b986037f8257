/*
 * Sets up the visual search connector from the app's settings and configuration when first
 * imported.
 */
import AppConfig from "@config/appConfig";
import { settings } from "@config/settings";
import { SyteConnector } from "./SyteConnector";

export const syte = new SyteConnector({
  baseURL: `${settings.visualSearch}/v1.1/`,
  accountId: AppConfig.accountId,
  signature: AppConfig.signature,
});
