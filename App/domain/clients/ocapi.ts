import AppConfig from "@config/appConfig";
import { appCheck } from "@lib/appCheck";
import { OcapiConnector, type OcapiConnectorOptions } from "./OcapiConnector";
import { onResponseRejected } from "./onResponseRejected";

/** For the environment that is active now. */
export function ocapiConnectorOption(): OcapiConnectorOptions {
  const { urls, remote } = AppConfig.getEnvironmentValues();
  return {
    baseURL: urls.ocapiDomain,
    appId: remote.appId,
    appCheckToken: appCheck.token,
    onResponseRejected,
    timeout: 50_000,
  };
}

export const ocapi = new OcapiConnector(ocapiConnectorOption());
