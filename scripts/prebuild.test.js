// The native projects as a phone's build gets them, written for a copy of this project.
const assert = require("node:assert/strict");
const { spawnSync } = require("node:child_process");
const fs = require("node:fs");
const path = require("node:path");
const { test } = require("node:test");
const { env, root } = require("./tools");

/**
 * Run with node by its path, so the CLI comes from this project's node_modules and not from a
 * lookup in PATH.
 */
const expo = path.join(root, "node_modules/expo/bin/cli");

/** Fails on any other warning: that is how a plugin says that it left something out. */
function prebuild(name, { files = {}, settings, warnings = /^$/ }) {
  // Each name has a folder of its own, emptied before every run. Two tests with the same name
  // would delete each other's projects.
  const copy = path.join(root, ".cache/prebuild", name);
  const inCopy = (file) => path.join(copy, file);
  fs.rmSync(copy, { recursive: true, force: true });
  fs.mkdirSync(copy, { recursive: true });
  for (const folder of ["App", "node_modules", "plugins"]) {
    // Linked, because copying node_modules for each test would be slow. The type "junction"
    // matters on Windows alone, where such links need no special rights.
    fs.symlinkSync(path.join(root, folder), inCopy(folder), "junction");
  }
  // Copied, not linked, so that whatever the CLI writes into them stays out of the real project.
  for (const file of ["app.config.ts", "package.json"]) fs.copyFileSync(path.join(root, file), inCopy(file));
  for (const [file, text] of Object.entries(files)) fs.writeFileSync(inCopy(file), text);

  // The order of the spreads matters: a test's settings win over the environment. CI keeps the CLI
  // from asking questions, and NODE_NO_WARNINGS keeps Node's own warnings out of stderr, which is
  // compared as a whole below.
  const run = spawnSync("node", [expo, "prebuild", "--no-install"], {
    cwd: copy,
    encoding: "utf8",
    env: { ...env, CI: "1", EXPO_NO_GIT_STATUS: "1", NODE_NO_WARNINGS: "1", ...settings },
  });
  // The status is checked first, so a failed run shows its output instead of a pattern that didn't
  // match.
  assert.equal(run.status, 0, run.stderr || run.stdout);
  assert.match(run.stderr, warnings);
  return {
    has: (file) => fs.existsSync(inCopy(file)),
    read: (file) => fs.readFileSync(inCopy(file), "utf8"),
  };
}

/** What every build needs. */
function check({ has, read }) {
  // Firebase is linked in any case, and "pod install" refuses it otherwise.
  assert.equal(JSON.parse(read("ios/Podfile.properties.json"))["ios.useFrameworks"], "dynamic");
  // The property above has an effect only if the Podfile reads its linkage from it.
  assert.match(read("ios/Podfile"), /use_frameworks! :linkage => podfile_properties\['ios.useFrameworks'\]/);
  // The English words that libraries bring for permissions, and the system for its own parts.
  const info = read("ios/MarvosaStore/Info.plist");
  assert.doesNotMatch(info, /Allow \$\(PRODUCT_NAME\)/);
  assert.match(info, /<key>CFBundleDevelopmentRegion<\/key>\s*<string>es<\/string>/);
  for (const font of ["Poppins-Regular.ttf", "GothamBook.ttf"]) {
    assert.ok(has(`android/app/src/main/assets/fonts/${font}`), font);
    assert.ok(has(`ios/Fonts/${font}`), font);
    // A font that lies in ios/Fonts reaches the app only when the Xcode project lists it among its
    // resources.
    assert.ok(read("ios/MarvosaStore.xcodeproj/project.pbxproj").includes(`${font} in Resources`), font);
  }

  // A package names a file of rules that it doesn't ship.
  assert.match(read("android/gradle.properties"), /^android\.proguard\.failOnMissingFiles=false$/m);
  const manifest = read("android/app/src/main/AndroidManifest.xml");
  // Meta's SDK starts with the app: on Android it fails without ids, and until a person agrees it may do nothing.
  assert.match(manifest, /facebook\.sdk\.ApplicationId" android:value="@string\/facebook_app_id"/);
  assert.match(manifest, /facebook\.sdk\.ClientToken" android:value="@string\/facebook_client_token"/);
  assert.match(read("android/app/src/main/res/values/strings.xml"), /"facebook_app_id"[^>]*>0</);
  // Each name makes one key per platform: AutoInit is com.facebook.sdk.AutoInitEnabled in the
  // manifest and FacebookAutoInitEnabled in Info.plist. Both must be there and false.
  for (const automatic of ["AutoInit", "AutoLogAppEvents", "AdvertiserIDCollection"]) {
    assert.ok(manifest.includes(`com.facebook.sdk.${automatic}Enabled" android:value="false"`), automatic);
    assert.match(info, new RegExp(`<key>Facebook${automatic}Enabled</key>\\s*<false/>`));
  }
  // The marker must stay in the manifest: it makes Android's manifest merger drop the permission
  // even when a library's manifest brings it. Merely leaving the permission out would not do that.
  assert.match(manifest, /SYSTEM_ALERT_WINDOW" tools:node="remove"/);
  assert.doesNotMatch(manifest, /BACKGROUND_LOCATION|ACTIVITY_RECOGNITION/);
  assert.doesNotMatch(read("ios/MarvosaStore/Info.plist"), /NSLocationAlways|NSMotion|NSMicrophone/);
  // Secrets, the session and answers of the servers stay on the phone: of its files only the SDKs' preferences leave it.
  for (const [attribute, rules] of [
    ["fullBackupContent", "secure_store_backup_rules"],
    ["dataExtractionRules", "secure_store_data_extraction_rules"],
  ]) {
    assert.ok(manifest.includes(`android:${attribute}="@xml/${rules}"`), attribute);
    // The rules are read from the package itself, as the manifest only refers to them by name.
    // Repeated domains are collapsed, so sharedpref may be included in several sections, but
    // another domain or no include at all fails.
    const text = read(`node_modules/expo-secure-store/android/src/main/res/xml/${rules}.xml`);
    const copied = [...text.matchAll(/<include domain="(\w+)"/g)].map(([, domain]) => domain);
    assert.deepEqual([...new Set(copied)], ["sharedpref"]);
  }
}

/** Whether Android hands the app an address, by the rules of its one filter for web pages. */
function isClaimed(manifest, address) {
  // Only host and path are compared: "/ordenes/?utm_source=correo" is tested as "/ordenes/".
  const { host, pathname } = new URL(address);
  // Without such a filter the text is empty, all lists of values are too, and no address counts as
  // claimed.
  const [filter] = manifest.match(/<intent-filter[^>]*autoVerify.*?<\/intent-filter>/s) ?? [""];
  // Collects an attribute from the whole filter, whichever data element holds it. Android also
  // combines them within one filter, so every host goes with every path.
  const values = (name) =>
    [...filter.matchAll(new RegExp(`android:${name}="([^"]*)"`, "g"))].map(([, it]) => it);
  // "any characters" end at the first that could be the next one.
  const fits = (pattern) => new RegExp(`^${pattern.replace(/\.\*(.)/g, "[^$1]*$1")}$`).test(pathname);
  return (
    values("host").includes(host) &&
    (values("path").includes(pathname) ||
      values("pathPrefix").some((prefix) => pathname.startsWith(prefix)) ||
      values("pathPattern").some(fits))
  );
}

test("with the vendors' files and keys, their SDKs start before the app", () => {
  // No warnings pattern is passed, so with these files and keys the CLI must leave stderr empty.
  const project = prebuild("vendors", {
    files: {
      "google-services.json": "{}",
      "GoogleService-Info.plist": '<plist version="1.0"><dict/></plist>',
      "updates.pem": "of the update server",
    },
    settings: {
      EXPO_PUBLIC_BUGSNAG_API_KEY: "key",
      EXPO_PUBLIC_GOOGLE_MAPS_IOS_KEY: "key",
      EXPO_PUBLIC_UPDATES_URL: "https://updates.example",
      EXPO_PUBLIC_UPDATES_CERTIFICATE: "updates.pem",
    },
  });
  check(project);
  // With the s flag the gaps may span lines, so this checks the order and not that the lines are
  // neighbours: Bugsnag starts first, then Firebase, and both before the delegate is made.
  assert.match(
    project.read("ios/MarvosaStore/AppDelegate.swift"),
    /^import FirebaseCore$.*didFinishLaunching.* Bugsnag\.start\(\)$.* FirebaseApp\.configure\(\)$.* let delegate =/ms,
  );
  assert.ok(project.has("ios/MarvosaStore/GoogleService-Info.plist"));
  assert.ok(project.has("android/app/google-services.json"));
  // The certificate's text has to arrive in both projects, not the name of the file that the
  // setting gives.
  assert.match(
    project.read("android/app/src/main/AndroidManifest.xml"),
    /CODE_SIGNING_CERTIFICATE" android:value="of the update server"/,
  );
  assert.match(
    project.read("ios/MarvosaStore/Supporting/Expo.plist"),
    /CodeSigningCertificate<\/key>\s*<string>of the update server/,
  );
});

test("a release has its number and its own key, and says what it lacks", () => {
  // This test writes no vendor files, so exactly two warnings are expected, Android's before
  // iOS's, and nothing around them.
  const { read } = prebuild("release", {
    settings: {
      APP_BUILD_NUMBER: "42",
      APPLE_TEAM_ID: "TEAM123456",
      EXPO_PUBLIC_ACTIVE_ENV: "production_marvosa",
      EXPO_PUBLIC_API_PRODUCTION: "https://content.example",
      EXPO_PUBLIC_COMPONENT_PUBLIC_KEY: "",
      EXPO_PUBLIC_STOREFRONT_PRODUCTION: "https://tienda.test",
    },
    warnings: /^.*without google-services\.json.*\n.*without GoogleService-Info\.plist.*\n$/,
  });
  const gradle = read("android/app/build.gradle");
  assert.match(gradle, /versionCode 42$/m);
  // Cut here because signingConfigs has blocks for debug and release as well, which the next
  // pattern could otherwise meet first.
  const [, types] = gradle.split("buildTypes {");
  assert.match(
    types,
    /^\s*debug \{\s*signingConfig signingConfigs\.debug\s*\}\s*release \{[^}]*signingConfigs\.release$/m,
  );
  // [^}]* can't pass a closing brace, so release must come before any other block in
  // signingConfigs. The keystore's path is a Gradle property, looked up when the app is built.
  assert.match(
    gradle,
    /signingConfigs \{[^}]*release \{[^}]*storeFile file\(findProperty\('releaseKeystore'\)\)/,
  );
  const info = read("ios/MarvosaStore/Info.plist");
  assert.match(info, /<key>CFBundleVersion<\/key>\s*<string>42</);
  assert.match(info, /<key>ITSAppUsesNonExemptEncryption<\/key>\s*<false\/>/);
  assert.match(read("ios/MarvosaStore.xcodeproj/project.pbxproj"), /DEVELOPMENT_TEAM = "?TEAM123456/);
  assert.match(
    read("ios/MarvosaStore/MarvosaStore.entitlements"),
    /aps-environment.*applinks:tienda\.test</s,
  );
});

// Each row completes the test's title, then gives the settings that must be refused and the
// message expected. The short key has the 256 bytes of a 2,048-bit number, but its first byte is
// zero, which leaves at most 255 × 8 = 2,040 bits.
for (const [name, settings, reason] of [
  [
    "run unsigned updates",
    { EXPO_PUBLIC_UPDATES_URL: "https://updates.example", EXPO_PUBLIC_UPDATES_CERTIFICATE: "" },
    /updates must be signed/,
  ],
  [
    "run components that anybody has signed",
    { EXPO_PUBLIC_API_PRODUCTION: "https://content.example" },
    /needs a key of its own/,
  ],
  [
    "trust a short key",
    { EXPO_PUBLIC_COMPONENT_PUBLIC_KEY: `00${"b7".repeat(255)}` },
    /needs 2,048 bits or more/,
  ],
]) {
  test(`there is no build that would ${name}`, () => {
    // Evaluating the configuration is enough to meet these refusals, so no copy is made and no
    // native project is written.
    const { stderr } = spawnSync("node", [expo, "config"], {
      cwd: root,
      encoding: "utf8",
      env: { ...env, ...settings },
    });
    assert.match(stderr, reason);
  });
}

test("Android leaves the storefront's pages to the browser, but for those that the app has", () => {
  const { read } = prebuild("links", {
    settings: {
      EXPO_PUBLIC_STOREFRONT_PRODUCTION: "https://tienda.test",
      EXPO_PUBLIC_STOREFRONT_PRODUCTION_BARE: "https://sin-www.test",
      EXPO_PUBLIC_STOREFRONT_STAGING: "https://ensayo.test",
    },
  });
  // Without a team, nothing that even a simulator would need a certificate for.
  assert.doesNotMatch(read("ios/MarvosaStore/MarvosaStore.entitlements"), /<key>/);
  const manifest = read("android/app/src/main/AndroidManifest.xml");
  // Keeps the pages that are claimed, in their order, so a failed comparison shows which addresses
  // differ.
  const claimed = (pages) => pages.filter((page) => isClaimed(manifest, page));
  const known = [
    "https://tienda.test/bolsa",
    "https://sin-www.test/ordenes/?utm_source=correo",
    "https://tienda.test/mujer",
    "https://tienda.test/mujer/ropa/vestidos/",
    "https://tienda.test/p/vestido-largo-42.html",
    "https://tienda.test/marca/p/vestido-42.html",
    "https://tienda.test/marca/linea/nueva/p/vestido-42.html",
  ];
  assert.deepEqual(claimed(known), known);
  // "/mujeres" is here because it begins like the claimed "/mujer": a plain prefix without a
  // closing slash would take it too.
  assert.deepEqual(
    claimed([
      "https://tienda.test/",
      "https://tienda.test/on/demandware.store/Zurad-eruzuza-DE-Duva/es_MX/Account-SetNewPassword?Token=1",
      "https://tienda.test/aviso-privacidad.html",
      "https://tienda.test/mujeres",
      "https://ajena.test/bolsa",
      "https://ensayo.test/bolsa", // of another environment
    ]),
    [],
  );
});

test("without them, nothing in the projects asks for them", () => {
  // The keys are set here and not left out, because settings are spread over the environment and
  // an omitted key would keep the value found there. The missing vendor files must cause no
  // warning either, unlike in the release test.
  const project = prebuild("plain", {
    settings: {
      EXPO_PUBLIC_BUGSNAG_API_KEY: "",
      EXPO_PUBLIC_GOOGLE_MAPS_IOS_KEY: "",
      EXPO_PUBLIC_UPDATES_URL: "",
      EXPO_PUBLIC_UPDATES_CERTIFICATE: "",
    },
  });
  check(project);
  // The pods may still be linked, as check() expects of every build; what must be absent is code
  // that imports or starts them.
  assert.doesNotMatch(project.read("ios/MarvosaStore/AppDelegate.swift"), /Firebase|Bugsnag/);
  assert.doesNotMatch(project.read("android/app/build.gradle"), /google-services|firebase/);
});
