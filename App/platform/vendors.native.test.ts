/*
 * Runs the vendors' wrappers as the app does when no native part is linked. The first test calls
 * them one after another and expects defaults, an empty list of messages and no demand for a
 * native module. The second loads the remote configuration afresh to compare a development build
 * with a released one.
 */
import { TurboModuleRegistry } from "react-native";
import { analytics } from "./analytics";
import { crashMonitor } from "./crashMonitor";
import { metaSdk } from "./metaSdk";
import { push } from "./push";
import { remoteConfig } from "./remoteConfig";
import { traces } from "./traces";
import { webCookies } from "./webCookies";

// Here no vendor's native part is linked: as in a build without their keys and files.
test("the app runs without its vendors", async () => {
  globalThis.fetch = () => Promise.reject(new TypeError("offline"));
  jest.spyOn(console, "warn").mockImplementation();
  // `getEnforcing` throws where a native module is missing, so a call to it betrays a package that
  // was loaded.
  const requireNative = jest.spyOn(TurboModuleRegistry, "getEnforcing");

  crashMonitor.start();
  crashMonitor.notify(new Error("caught"));
  await remoteConfig.load({ ENABLE_CREDIT_SECTION: true, LIMIT: 5 }, 0);
  metaSdk.configure({ appId: "1", clientToken: "2" });
  metaSdk.logEvent("ViewedContent", { screen: "inicio" });
  await analytics.logEvent("screen_view", { screen_name: "inicio" });
  await traces.create("PLP").start();
  await webCookies.clear();
  await push.start({ appKey: "1", appSecret: "2" });
  push.addTag("credit-user");
  push.on("messagesUpdated", () => {})();

  expect(remoteConfig.getBoolean("ENABLE_CREDIT_SECTION")).toBe(true);
  expect(remoteConfig.getString("LIMIT")).toBe("5");
  expect(await push.messages()).toEqual([]);
  // A package that is loaded without its native part ends the app on a phone.
  expect(requireNative).not.toHaveBeenCalled();
});

test("a released app without Firebase keeps to its defaults, also where a sandbox answers", async () => {
  globalThis.fetch = async () => Response.json({ LIMIT: 9 });
  const build = globalThis as { __DEV__?: boolean };
  const limitOf = async (isDevelopment: boolean) => {
    build.__DEV__ = isDevelopment;
    let config = remoteConfig;
    // A fresh copy of the module is loaded while `__DEV__` has the wanted value; the flag is true
    // again before `load` and `fetch`.
    jest.isolateModules(() => {
      config = require("./remoteConfig").remoteConfig;
    });
    build.__DEV__ = true;
    await config.load({ LIMIT: 5 }, 0);
    await config.fetch();
    return config.getString("LIMIT");
  };

  // The server answers 9: the development build takes it, the released one keeps its default of 5.
  expect(await limitOf(true)).toBe("9");
  expect(await limitOf(false)).toBe("5");
});
