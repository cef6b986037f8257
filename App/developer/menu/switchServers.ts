import { ocapi, ocapiConnectorOption } from "@domain/clients/ocapi";
import { remote, remoteConnectorOption } from "@domain/clients/remote";
import { ConfigurationStorageKeys, getBooleanConfigurationItem, setConfigurationItem } from "@storage";
import { clearCache } from "./clearCache";

/** The GraphQL client takes its address at the start, so the choice counts after the restart. */
export function toggleMockGraphql() {
  const key = ConfigurationStorageKeys.IsMockedGraphqlUrl;
  setConfigurationItem(key, !getBooleanConfigurationItem(key));
  void clearCache();
}

export function selectEnvironment(environment: string) {
  if (!environment) return;
  setConfigurationItem(ConfigurationStorageKeys.ActiveEnvironment, environment);
  ocapi.reconfigureClient(ocapiConnectorOption());
  remote.reconfigureClient(remoteConnectorOption());
  void clearCache();
}
