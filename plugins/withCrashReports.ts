/*
 * Writes one API key into both native projects while Expo generates them: as metadata in Android's
 * manifest and as an entry in the Info.plist of iOS. Android's main application also gets the call
 * that starts Bugsnag.
 */
import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withInfoPlist,
  withMainApplication,
} from "expo/config-plugins";

/** The crash reports begin with the app's native part, before any script. */
const withCrashReports: ConfigPlugin<string> = (config, apiKey) => {
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      application,
      "com.bugsnag.android.API_KEY",
      apiKey,
    );
    return mod;
  });
  withMainApplication(config, ({ modResults, ...mod }) => {
    // Puts the call on the line after `super.onCreate()`. The tag marks the inserted block, so
    // generating again replaces it and doesn't add another.
    const { contents } = CodeGenerator.mergeContents({
      src: modResults.contents,
      newSrc: "    com.bugsnag.android.Bugsnag.start(this)",
      anchor: /super\.onCreate\(\)/,
      offset: 1,
      tag: "crash-reports",
      comment: "//",
    });
    return { ...mod, modResults: { ...modResults, contents } };
  });
  return withInfoPlist(config, (mod) => {
    mod.modResults.bugsnag = { apiKey };
    return mod;
  });
};

export default withCrashReports;
