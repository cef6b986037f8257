import { AndroidConfig, type ConfigPlugin, withGradleProperties } from "expo/config-plugins";

/** The crash reports' package names a file of rules that it doesn't ship, and Android's build would stop there. */
const withMissingKeepFiles: ConfigPlugin = (config) =>
  withGradleProperties(config, (mod) => {
    const { updateAndroidBuildProperty } = AndroidConfig.BuildProperties;
    updateAndroidBuildProperty(mod.modResults, "android.proguard.failOnMissingFiles", "false");
    return mod;
  });

export default withMissingKeepFiles;
