/*
 * Creates the shared client of the content server from the active environment, with the same
 * answer step for refused tokens that `ocapi` uses.
 */
import AppConfig from "@config/appConfig";
import { appCheck } from "@lib/appCheck";
import { onResponseRejected } from "./onResponseRejected";
import { RemoteConnector, type RemoteConnectorOptions } from "./RemoteConnector";

/** For the environment that is active now. */
export function remoteConnectorOption(): RemoteConnectorOptions {
  const { remote } = AppConfig.getEnvironmentValues();
  return { baseURL: remote.baseUrl, key: remote.key, appCheckToken: appCheck.token, onResponseRejected };
}

/**
 * The options are read here once, as the module loads.
 */
export const remote = new RemoteConnector(remoteConnectorOption());
