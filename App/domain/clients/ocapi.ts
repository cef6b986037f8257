import AppConfig from "@config/appConfig";
import { appCheck } from "@lib/appCheck";
import type { InternalAxiosRequestConfig } from "axios";
import { openedBearer, withBearer } from "./bearer";
import { OcapiConnector, type OcapiConnectorOptions } from "./OcapiConnector";
import { onResponseRejected } from "./onResponseRejected";

/** The stored token counts: another page of the browser may have renewed it. */
async function onRequest(config: InternalAxiosRequestConfig) {
  if (config.url?.endsWith("/customers/auth")) return config; // gives a token itself
  await openedBearer();
  return withBearer(config);
}

/** For the environment that is active now. */
export function ocapiConnectorOption(): OcapiConnectorOptions {
  const { urls, remote } = AppConfig.getEnvironmentValues();
  return {
    baseURL: urls.ocapiDomain,
    appId: remote.appId,
    appCheckToken: appCheck.token,
    onRequest,
    onResponseRejected,
    timeout: 50_000,
  };
}

export const ocapi = new OcapiConnector(ocapiConnectorOption());
