import { type ConfigPlugin, withInfoPlist, withStringsXml } from "expo/config-plugins";

/** Expo names the apps after the project; people see the shop's own spelling. */
const withDisplayName: ConfigPlugin<string> = (config, displayName) => {
  withInfoPlist(config, (mod) => {
    mod.modResults.CFBundleDisplayName = displayName;
    return mod;
  });
  return withStringsXml(config, (mod) => {
    const name = mod.modResults.resources.string?.find((entry) => entry.$.name === "app_name");
    if (name) name._ = displayName;
    return mod;
  });
};

export default withDisplayName;
