import { copyFileSync, existsSync, mkdirSync, readFileSync } from "node:fs";
import type { ExpoConfig } from "expo/config";
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withMainApplication,
  withStringsXml,
} from "expo/config-plugins";

const SCHEME = "com.qzv.plenora";
const DISPLAY_NAME = "MARVOSA STORE";

/** The storefront's own hosts open the app; addresses of the sandbox can't, they aren't https. */
const webHosts = [
  process.env.EXPO_PUBLIC_STOREFRONT_PRODUCTION,
  process.env.EXPO_PUBLIC_STOREFRONT_PRODUCTION_BARE,
  process.env.EXPO_PUBLIC_STOREFRONT_DEVELOPMENT,
  process.env.EXPO_PUBLIC_STOREFRONT_STAGING,
].flatMap((origin) => (origin?.startsWith("https://") ? [new URL(origin).host] : []));

/** Expo names the Android app after the project; people see the shop's own spelling. */
const withDisplayName: ConfigPlugin = (config) =>
  withStringsXml(config, (strings) => {
    const name = strings.modResults.resources.string?.find((entry) => entry.$.name === "app_name");
    if (name) name._ = DISPLAY_NAME;
    return strings;
  });

/** Pages that the app shows find its fonts as files of the package, under the theme's family names. */
const withPageFonts: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    "android",
    (mod) => {
      const folder = `${mod.modRequest.platformProjectRoot}/app/src/main/assets/fonts`;
      mkdirSync(folder, { recursive: true });
      const list = readFileSync(`${mod.modRequest.projectRoot}/App/Themes/fontFiles.ts`, "utf8");
      for (const [, family, file = ""] of list.matchAll(/([\w-]+)"?: require\("(.+)"\)/g)) {
        copyFileSync(require.resolve(file), `${folder}/${family}.ttf`);
      }
      return mod;
    },
  ]);

const crashReportsKey = process.env.EXPO_PUBLIC_BUGSNAG_API_KEY;

/** The crash reports begin with the app's native part, before any script. */
const withCrashReports: ConfigPlugin = (config) => {
  if (!crashReportsKey) return config;
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const name = "com.bugsnag.android.API_KEY";
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, name, crashReportsKey);
    return mod;
  });
  withMainApplication(config, ({ modResults, ...mod }) => {
    const start = "super.onCreate()";
    const contents = modResults.contents.replace(
      start,
      `${start}\n    com.bugsnag.android.Bugsnag.start(this)`,
    );
    return { ...mod, modResults: { ...modResults, contents } };
  });
  return withAppDelegate(config, ({ modResults, ...mod }) => {
    const contents = modResults.contents
      .replace("import React\n", "import Bugsnag\nimport React\n")
      .replace(/^( *)let delegate = /m, "$1Bugsnag.start()\n$&");
    return { ...mod, modResults: { ...modResults, contents } };
  });
};

/** Without the project's own service files the native builds leave these services out. */
const firebaseFiles = { android: "./google-services.json", ios: "./GoogleService-Info.plist" };
const hasFirebase = Object.values(firebaseFiles).every(existsSync);
const firebasePlugins = hasFirebase ? ["@react-native-firebase/app", "@react-native-firebase/perf"] : [];

const config: ExpoConfig = {
  name: "MarvosaStore",
  slug: "marvosa-store",
  scheme: SCHEME,
  version: "1.0.0",
  orientation: "default",
  icon: "./App/Images/app/icon.png",
  userInterfaceStyle: "light",
  // The app itself asks for updates, when it knows its remote configuration.
  updates: { url: process.env.EXPO_PUBLIC_UPDATES_URL || undefined, checkAutomatically: "NEVER" },
  runtimeVersion: { policy: "appVersion" },
  platforms: ["android", "ios", "web"],
  experiments: { reactCompiler: true },
  android: {
    package: SCHEME,
    permissions: ["android.permission.READ_MEDIA_IMAGES"],
    googleServicesFile: hasFirebase ? firebaseFiles.android : undefined,
    adaptiveIcon: { foregroundImage: "./App/Images/app/icon-foreground.png", backgroundColor: "#000000" },
    intentFilters: webHosts.length
      ? [
          {
            action: "VIEW",
            autoVerify: true,
            category: ["BROWSABLE", "DEFAULT"],
            data: webHosts.map((host) => ({ scheme: "https", host })),
          },
        ]
      : [],
  },
  ios: {
    bundleIdentifier: SCHEME,
    googleServicesFile: hasFirebase ? firebaseFiles.ios : undefined,
    supportsTablet: true,
    associatedDomains: webHosts.map((host) => `applinks:${host}`),
    infoPlist: {
      CFBundleDisplayName: DISPLAY_NAME,
      LSApplicationQueriesSchemes: ["comgooglemaps"],
      ...(crashReportsKey && { bugsnag: { apiKey: crashReportsKey } }),
    },
  },
  web: { bundler: "metro", output: "single", favicon: "./App/Images/app/favicon.png" },
  plugins: [
    [
      "expo-splash-screen",
      { image: "./App/Images/app/splash.png", imageWidth: 220, backgroundColor: "#ffffff" },
    ],
    ["expo-navigation-bar", { enforceContrast: false }],
    ["expo-location", { locationWhenInUsePermission: "Para mostrarte las tiendas más cercanas." }],
    ["expo-local-authentication", { faceIDPermission: "Para iniciar sesión con tu rostro." }],
    [
      "expo-image-picker",
      {
        photosPermission: "Para buscar productos parecidos a los de tus fotos.",
        cameraPermission: "Para buscar productos con una foto.",
        microphonePermission: false,
      },
    ],
    [
      "expo-tracking-transparency",
      { userTrackingPermission: "Para mostrarte productos y ofertas de tu interés." },
    ],
    [
      "react-native-maps",
      {
        androidGoogleMapsApiKey: process.env.EXPO_PUBLIC_GOOGLE_MAP_KEY,
        iosGoogleMapsApiKey: process.env.EXPO_PUBLIC_GOOGLE_MAPS_IOS_KEY,
      },
    ],
    ...firebasePlugins,
  ],
};

export default withCrashReports(withPageFonts(withDisplayName(config)));
