// What only a phone has. All else is the app's own, or its libraries' real code.
jest.mock("react-native/Libraries/TurboModule/TurboModuleRegistry", () => {
  const real = jest.requireActual("react-native/Libraries/TurboModule/TurboModuleRegistry");
  const standIn = () => new Proxy({}, { get: (kept, key) => (kept[key] ??= jest.fn(async () => null)) });
  return { ...real, getEnforcing: (name) => real.get(name) ?? standIn() };
});
jest.mock("react-native-pdf-renderer", () => "PdfRendererView");
require("@shopify/flash-list/jestSetup");
jest.mock("expo-splash-screen", () => ({ preventAutoHideAsync() {}, setOptions() {}, hide() {} }));
jest.mock("expo-network", () => ({
  getNetworkStateAsync: async () => ({ isConnected: true }),
  addNetworkStateListener: () => ({ remove() {} }),
}));
jest.mock("expo-secure-store", () => {
  const kept = new Map();
  return {
    getItemAsync: async (key) => kept.get(key) ?? null,
    setItemAsync: async (key, value) => void kept.set(key, value),
    deleteItemAsync: async (key) => void kept.delete(key),
  };
});
// The preset's views can't be measured, and what scrolls has no number to follow it by.
const rect = { x: 0, y: 0, width: 400, height: 100 };
require("react-native").View.prototype.getBoundingClientRect = () => rect;
const { configureReanimatedLogger, ReanimatedLogLevel } = require("react-native-reanimated");
configureReanimatedLogger({ level: ReanimatedLogLevel.error });

require("@testing-library/react-native").configure({ asyncUtilTimeout: 10_000 });
