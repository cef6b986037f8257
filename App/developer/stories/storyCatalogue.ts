/*
 * Keeps in a valtio proxy whether the catalogue shows. The one toggle flips it, stores the new
 * value and is also registered in records.actions.
 */
import { records } from "@platform/records";
import { ConfigurationStorageKeys, setConfigurationItem } from "@storage/configuration";
import { proxy } from "valtio";

/** Hidden after every start, whatever was stored. */
export const storyCatalogue = proxy({ isShown: false });

export function toggleStoryCatalogue() {
  storyCatalogue.isShown = !storyCatalogue.isShown;
  setConfigurationItem(ConfigurationStorageKeys.UseStorybook, storyCatalogue.isShown);
}

records.actions.toggleStoryCatalogue = toggleStoryCatalogue;
