import { createPublicKey } from "node:crypto";
import { existsSync, readFileSync } from "node:fs";
import type { ExpoConfig } from "expo/config";
import { categories, screens } from "./App/routes/linking/storefrontPages.json";

const SCHEME = "com.qzv.plenora";

const environment = process.env.EXPO_PUBLIC_ACTIVE_ENV;
const storefronts: Record<string, (string | undefined)[] | undefined> = {
  staging_development: [process.env.EXPO_PUBLIC_STOREFRONT_DEVELOPMENT],
  staging_marvosastage: [process.env.EXPO_PUBLIC_STOREFRONT_STAGING],
};
const production = [
  process.env.EXPO_PUBLIC_STOREFRONT_PRODUCTION,
  process.env.EXPO_PUBLIC_STOREFRONT_PRODUCTION_BARE,
];

/**
 * The storefront's own hosts open the app; addresses of the sandbox can't, they aren't https. Up to Android 11 a
 * single host that doesn't answer for the app keeps the links of all others out of it.
 */
const webHosts = (storefronts[environment ?? ""] ?? production).flatMap((origin) =>
  origin?.startsWith("https://") ? [new URL(origin).host] : [],
);

/** Android would hand the app every page of a host. Patterns take the shortest way to their next character. */
const storefrontPages = [
  ...Object.keys(screens).flatMap((path) => [{ path }, { path: `${path}/` }]),
  ...categories.flatMap((name) => [{ path: `/${name}` }, { pathPrefix: `/${name}/` }]),
  { pathPrefix: "/p/" }, // products, also below the names of a few levels
  ...["/.*", "/.*/.*", "/.*/.*/.*"].map((levels) => ({ pathPattern: `${levels}/p/.*` })),
];

const isProduction = environment === "production_marvosa";
const contentServer = isProduction
  ? process.env.EXPO_PUBLIC_API_PRODUCTION
  : process.env.EXPO_PUBLIC_API_STAGING;
const isReal = contentServer?.startsWith("https://");

/** Without the project's own service files the Firebase SDKs are part of the apps all the same, and stay off. */
const ifThere = (file: string) => (existsSync(file) ? file : undefined);
const firebaseFiles = {
  android: ifThere("./google-services.json"),
  ios: ifThere("./GoogleService-Info.plist"),
};

/** An update can do all that the app can: phones run only what the holder of the certificate's key has signed. */
const updatesUrl = process.env.EXPO_PUBLIC_UPDATES_URL || undefined;
const updatesCertificate = process.env.EXPO_PUBLIC_UPDATES_CERTIFICATE || undefined;
if (updatesUrl && !updatesCertificate) {
  throw new Error("EXPO_PUBLIC_UPDATES_URL needs EXPO_PUBLIC_UPDATES_CERTIFICATE: updates must be signed.");
}

/** So can the components that the content server delivers. */
const componentKey = process.env.EXPO_PUBLIC_COMPONENT_PUBLIC_KEY;
if (componentKey) {
  const n = Buffer.from(componentKey, "hex").toString("base64url");
  const key = createPublicKey({ format: "jwk", key: { kty: "RSA", n, e: "AQAB" } });
  if ((key.asymmetricKeyDetails?.modulusLength ?? 0) < 2048) {
    throw new Error("EXPO_PUBLIC_COMPONENT_PUBLIC_KEY is too short: an RSA key needs 2,048 bits or more.");
  }
  if (isReal && key.equals(createPublicKey(readFileSync("./sandbox/servers/content/signingKey.pem")))) {
    throw new Error(
      "EXPO_PUBLIC_COMPONENT_PUBLIC_KEY is the sandbox's, which anybody can sign with: a real content server needs a key of its own.",
    );
  }
}

/** Both stores take each number once. */
const buildNumber = process.env.APP_BUILD_NUMBER || "1";

/** Without a team the iPhone app asks for nothing that a paid account must sign: even a simulator would need it. */
const appleTeamId = process.env.APPLE_TEAM_ID || undefined;

const crashReportsKey = process.env.EXPO_PUBLIC_BUGSNAG_API_KEY;

type Plugin = [string, unknown];
const startOnIphone = (sdk: string, call: string): Plugin => ["./plugins/withIphoneStart", { sdk, call }];

const config: ExpoConfig = {
  name: "MarvosaStore",
  slug: "marvosa-store",
  scheme: SCHEME,
  version: "1.0.0",
  orientation: "default",
  icon: "./App/Images/app/icon.png",
  userInterfaceStyle: "light",
  // The app itself asks for updates, when it knows its remote configuration.
  updates: {
    url: updatesUrl,
    checkAutomatically: "NEVER",
    codeSigningCertificate: updatesCertificate,
    codeSigningMetadata: updatesCertificate ? { keyid: "main", alg: "rsa-v1_5-sha256" } : undefined,
  },
  runtimeVersion: { policy: "appVersion" },
  platforms: ["android", "ios", "web"],
  // What is imported only later doesn't lie in the script that a browser starts with.
  experiments: { reactCompiler: true, chunking: { mode: "granular" } },
  android: {
    package: SCHEME,
    versionCode: Number(buildNumber),
    permissions: ["android.permission.READ_MEDIA_IMAGES"],
    blockedPermissions: ["android.permission.SYSTEM_ALERT_WINDOW"],
    googleServicesFile: firebaseFiles.android,
    adaptiveIcon: { foregroundImage: "./App/Images/app/icon-foreground.png", backgroundColor: "#000000" },
    intentFilters: webHosts.length
      ? [
          {
            action: "VIEW",
            autoVerify: true,
            category: ["BROWSABLE", "DEFAULT"],
            data: [...webHosts.map((host) => ({ scheme: "https", host })), ...storefrontPages],
          },
        ]
      : [],
  },
  ios: {
    bundleIdentifier: SCHEME,
    buildNumber,
    appleTeamId,
    config: { usesNonExemptEncryption: false },
    googleServicesFile: firebaseFiles.ios,
    supportsTablet: true,
    associatedDomains:
      appleTeamId && webHosts.length ? webHosts.map((host) => `applinks:${host}`) : undefined,
    // Push messages; an archive for the App Store turns "development" into "production" itself.
    entitlements: appleTeamId ? { "aps-environment": "development" } : {},
    infoPlist: {
      // What the system itself says in the app, as in its photo picker, is in the shop's language, too.
      CFBundleDevelopmentRegion: "es",
      LSApplicationQueriesSchemes: ["comgooglemaps"],
      UIBackgroundModes: ["remote-notification"],
    },
  },
  web: { bundler: "metro", output: "single", favicon: "./App/Images/app/favicon.png" },
  plugins: [
    [
      "expo-splash-screen",
      { image: "./App/Images/app/splash.png", imageWidth: 220, backgroundColor: "#ffffff" },
    ],
    ["expo-navigation-bar", { enforceContrast: false }],
    [
      "expo-location",
      {
        locationWhenInUsePermission: "Para mostrarte las tiendas más cercanas.",
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    // Its rules keep secrets out of Android's backups, and the app's other stores too.
    "expo-secure-store",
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
        androidGoogleMapsApiKey: process.env.EXPO_PUBLIC_GOOGLE_MAPS_ANDROID_KEY,
        iosGoogleMapsApiKey: process.env.EXPO_PUBLIC_GOOGLE_MAPS_IOS_KEY,
      },
    ],
    // Meta's SDK starts with the app, and on Android fails without ids. Its own follow in App/platform/metaSdk.ts, for
    // those who agree to be tracked.
    [
      "react-native-fbsdk-next",
      {
        appID: "0",
        clientToken: "0",
        displayName: "MARVOSA STORE",
        isAutoInitEnabled: false,
        autoLogAppEventsEnabled: false,
        advertiserIDCollectionEnabled: false,
      },
    ],
    // Firebase comes to iPhones as Swift packages, which only dynamic frameworks can share.
    ["expo-build-properties", { ios: { useFrameworks: "dynamic" } }],
    ...(isReal ? ["./plugins/withFirebaseWarnings"] : []),
    ...(firebaseFiles.android ? ["@react-native-firebase/perf"] : []),
    // Firebase's own plugin doesn't find its place in the framework's AppDelegate any more.
    ...(firebaseFiles.ios ? [startOnIphone("FirebaseCore", "FirebaseApp.configure()")] : []),
    ...(crashReportsKey
      ? [
          ["./plugins/withCrashReports", crashReportsKey] as Plugin,
          startOnIphone("Bugsnag", "Bugsnag.start()"),
        ]
      : []),
    ["./plugins/withDisplayName", "MARVOSA STORE"],
    "./plugins/withPageFonts",
    "./plugins/withReleaseSigning",
    "./plugins/withMissingKeepFiles",
  ],
};

export default config;
