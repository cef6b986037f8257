/*
 * Reads the stored preview record outside React; a missing or malformed entry gives undefined.
 */
import { ConfigurationStorageKeys, getStringConfigurationItem, type PreviewRecord } from "./configuration";
import { parseStored } from "./storedObject";

export const getAppetize = () =>
  parseStored<PreviewRecord>(getStringConfigurationItem(ConfigurationStorageKeys.Appetize));
