const expo = require("jest-expo/jest-preset");

// The settings of .env, and one time zone, wherever the tests run.
require("@expo/env").loadProjectEnv(__dirname, { silent: true });
process.env.TZ = "America/Mexico_City";

// Published as ES modules, or holding worklets, so Babel has to compile them too.
const compiled = [
  "@bugsnag",
  "@shopify/flash-list",
  "@native-html",
  "@noble",
  "@preeternal",
  "character-entities",
  "nitro-core",
  "react-redux",
  "stringify-entities",
  "twrnc",
];
const transformIgnorePatterns = expo.transformIgnorePatterns.map((pattern) =>
  pattern.replace("(?!(", `(?!(${compiled.join("|")}|`),
);
const plain = ["babel-jest", { plugins: ["./scripts/jest/importMeta.js"] }];
const sandbox = { "/sandbox/.*\\.ts$": plain };
const aliases = Object.fromEntries(
  Object.entries(expo.moduleNameMapper).filter(([, target]) => target.startsWith("<rootDir>")),
);
/** Compiled as it ships, but for the tests: React's compiler keeps whatever a component reads without a hook. */
function asShipped(preset) {
  const files = "\\.[jt]sx?$";
  const [babel, options] = require(`${preset}/jest-preset`).transform[files];
  const caller = { ...options.caller, supportsReactCompiler: true };
  const tests = { "\\.test\\.tsx?$": [babel, options] };
  return { preset, transform: { ...sandbox, ...tests, [files]: [babel, { ...options, caller }] } };
}
const everywhere = {
  modulePathIgnorePatterns: ["<rootDir>/(dist|\\.cache)/"],
  setupFiles: ["./scripts/jest/noNetwork.js"],
};
const phone = {
  ...everywhere,
  setupFiles: [...everywhere.setupFiles, "react-native-gesture-handler/jestSetup"],
  resolver: "react-native-reanimated/jest/resolver",
  transformIgnorePatterns,
};

module.exports = {
  testTimeout: 30_000, // a busy machine is no fault of ours
  projects: [
    {
      ...everywhere,
      displayName: "unit",
      testEnvironment: "node",
      testMatch: ["**/*.unit.test.ts"],
      transform: { "\\.[jt]sx?$": plain },
      transformIgnorePatterns,
      moduleNameMapper: {
        ...aliases,
        "^axios$": "<rootDir>/node_modules/axios/dist/browser/axios.cjs", // uses fetch, as in the other projects
      },
    },
    {
      ...everywhere,
      displayName: "web",
      ...asShipped("jest-expo/web"),
      testEnvironment: "./scripts/jest/webEnvironment.js",
      testMatch: ["**/*.web.test.ts?(x)"],
      setupFilesAfterEnv: ["./scripts/jest/web.js"],
      transformIgnorePatterns,
      moduleNameMapper: {
        "\\.(ttf|woff2)$": "<rootDir>/scripts/jest/font.js",
        // All scripts are at hand.
        "/screenLoader$": "<rootDir>/App/navigation/screenLoader.ts",
        "/laterClient$": "<rootDir>/App/domain/graphql/laterClient.ts",
        "^react-native$": "react-native-web", // the preset's own rule for react-native wins otherwise
        "^@react-native/assets-registry/registry$": "react-native-web/asset-registry", // for react-native-svg
      },
    },
    {
      ...phone,
      displayName: "native",
      ...asShipped("jest-expo/ios"),
      testMatch: ["**/*.native.test.ts?(x)"],
      setupFilesAfterEnv: ["./scripts/jest/native.js"],
    },
    // The whole app, as each system starts it.
    ...["ios", "android"].map((system) => ({
      ...phone,
      displayName: system,
      ...asShipped(`jest-expo/${system}`),
      testMatch: ["**/*.phone.test.tsx"],
      setupFilesAfterEnv: ["./scripts/jest/native.js", "./scripts/jest/phone.js"],
    })),
  ],
};
