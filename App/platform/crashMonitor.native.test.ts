/*
 * Runs the crash monitor with Bugsnag's SDK over a fake native part, makes one request and looks
 * at the breadcrumb it left.
 */
import { NativeModules, Platform } from "react-native";

const configure = () => ({ apiKey: "0123456789abcdef0123456789abcdef", autoTrackSessions: false });
const leaveBreadcrumb = jest.fn();
NativeModules.BugsnagReactNative = { configure, leaveBreadcrumb };

test("a crash report tells of the last requests without their queries", async () => {
  process.env.EXPO_PUBLIC_BUGSNAG_API_KEY = "key";
  Object.assign(globalThis, { RN$Bridgeless: true, XMLHttpRequest: class {} });
  jest.replaceProperty(Platform, "OS", "android");
  jest.spyOn(console, "debug").mockImplementation();
  // Replaced before the monitor starts: the SDK wraps the `fetch` that it finds then, and one set
  // later would leave no breadcrumb.
  globalThis.fetch = async () => new Response("{}");
  const { crashMonitor }: typeof import("./crashMonitor") = require("./crashMonitor");
  crashMonitor.start();

  await fetch("https://shop.test/graphql?variables=ana");

  expect(leaveBreadcrumb.mock.lastCall?.[0].metadata.url).toBe("https://shop.test/graphql");
});
