import { type ConfigPlugin, WarningAggregator, withDangerousMod } from "expo/config-plugins";

const files = { android: "google-services.json", ios: "GoogleService-Info.plist" };
const lacks = "no remote configuration, hence no push messages, analytics or maintenance screen";

/** Apps are built without Firebase's files, too, and nobody would see what they lack before customers do. */
const withFirebaseWarnings: ConfigPlugin = (config) => {
  for (const platform of ["android", "ios"] as const) {
    withDangerousMod(config, [
      platform,
      (mod) => {
        const isThere = mod[platform]?.googleServicesFile;
        if (!isThere) WarningAggregator.addWarningForPlatform(platform, `without ${files[platform]}`, lacks);
        return mod;
      },
    ]);
  }
  return config;
};

export default withFirebaseWarnings;
