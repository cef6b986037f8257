jest.mock("react-native-worklets", () => require("react-native-worklets/lib/module/mock"));
jest.mock(
  "react-native-safe-area-context",
  () => require("react-native-safe-area-context/jest/mock").default,
);
jest.mock("react-native-keyboard-controller", () => require("react-native-keyboard-controller/jest"));
jest.mock("react-native-nitro-modules", () => ({}));

// The app's own streams don't fit Node's requests, which the sandbox gets in the same process.
const { ReadableStream, TransformStream, WritableStream } = require("node:stream/web");

Object.assign(globalThis, { ReadableStream, TransformStream, WritableStream });

// The app's long timers must not keep Jest from ending.
const { setTimeout: later } = globalThis;
globalThis.setTimeout = Object.assign((...call) => later(...call).unref(), later);

beforeEach(() => {
  globalThis.IS_REACT_ACT_ENVIRONMENT = false; // layout and animations update outside act()
});
