/*
 * Checks what the app reads from remote config when the service answers, fails, stays silent or is
 * overridden by a developer. The tests mount useLoadRemoteConfig where loading matters, then read
 * through the plain getters or a hook. The override store and the kept values in the
 * "remote-config" storage are shared by the tests, so overrides are cleared after each one, and a
 * test that needs a first start empties that storage itself.
 */
import { act, renderHook, waitFor } from "@testing-library/react";
import { createMMKV } from "react-native-mmkv";
import { openSandbox } from "../../scripts/jest/sandbox";
import {
  clearAllOverrideRemoteConfigKeys,
  development,
  setNumberRemoteConfigKey,
  setStringRemoteConfigKey,
  toggleBooleanRemoteConfigKey,
  toggleGlobalOverrideRemoteConfig,
  toggleOverrideRemoteConfigKey,
  toggleStatusBarOverlay,
} from "./development";
import {
  getRemoteConfig,
  getRemoteConfigValue,
  useLoadRemoteConfig,
  useRemoteConfigValue,
} from "./remoteConfig";

afterEach(clearAllOverrideRemoteConfigKeys);

/**
 * Nothing here calls askForRemoteConfig, so each mount sends a request of its own. The first check
 * holds because readiness comes through a promise, never during the first render.
 */
async function load() {
  const { result } = renderHook(useLoadRemoteConfig);
  expect(result.current.isReady).toBe(false);
  await waitFor(() => expect(result.current.isReady).toBe(true));
}

test("without a network the app gets ready on the defaults", async () => {
  // Fails the way a browser's fetch does without a connection. A failure ends the wait for values
  // as an answer would.
  globalThis.fetch = () => Promise.reject(new TypeError("Failed to fetch"));
  await load();

  expect(getRemoteConfigValue("ENABLE_CREDIT_SECTION")).toBe(true);
  expect(getRemoteConfigValue("GRAPHQL_DEFAULT_TIMEOUT")).toBe(300_000);
  expect(getRemoteConfigValue("HIDE_HEADER_WEBVIEW_COOKIE_KEY")).toBe("hideHeader");
  expect(getRemoteConfig().SHOW_DEVELOPER_MENU).toBe(false);
});

test("fetched values hold at once, with the type of their default", async () => {
  const values = {
    MAX_RECENT_SEARCHES_TO_SHOW: "3",
    MAX_RECENT_SEARCHES_TO_SAVE: "0",
    GRAPHQL_DEFAULT_TIMEOUT: "300,000",
    SHOW_TOGGLE_CARD: "true",
    META_APP_ID: 12,
    NEWER: "soon",
  };
  const { app } = openSandbox();
  // The values have to be in the sandbox before load() mounts the hook that asks for them.
  await app.request("/sandbox/api/remote-config", { method: "PATCH", body: JSON.stringify(values) });
  await load();

  expect(getRemoteConfigValue("MAX_RECENT_SEARCHES_TO_SHOW")).toBe(3);
  // Zero is a real value: the fallback is chosen with `??`, where `||` would turn it into the
  // default of 10.
  expect(getRemoteConfigValue("MAX_RECENT_SEARCHES_TO_SAVE")).toBe(0);
  expect(getRemoteConfigValue("GRAPHQL_DEFAULT_TIMEOUT")).toBe(300_000); // what is no number counts as missing
  expect(getRemoteConfigValue("SHOW_TOGGLE_CARD")).toBe(true);
  // Sent as the number 12, read as text, since getRemoteConfig asks for this key with getString.
  expect(getRemoteConfig().META_APP_ID).toBe("12");
  // Delivered components know keys that this version doesn't.
  expect(getRemoteConfigValue("NEWER" as "META_APP_ID")).toBe("soon");
});

test("a silent service holds up a first start alone, for two seconds; what it says in the end holds at once", async () => {
  // Without this, values kept from an earlier load would make the app ready at once, and there
  // would be no first start to watch.
  createMMKV({ id: "remote-config" }).clearAll();
  jest.useFakeTimers();
  let answer = (_: Response) => {};
  // Leaves each request open and keeps the way to answer the latest one, so `answer` after the
  // second start settles the second request.
  globalThis.fetch = () => new Promise((resolve) => (answer = resolve));
  // Puts the loading state and a drawn value into one result, to show what a screen would see at
  // the same moment.
  const start = async () => {
    const { result } = renderHook(() => ({
      ...useLoadRemoteConfig(),
      isClosed: useRemoteConfigValue("SHOW_MAINTENANCE_SCREEN"),
    }));
    // Moves no time on, but lets promises that are already due run, such as the loading of kept
    // values.
    await act(() => jest.advanceTimersByTimeAsync(0));
    return result;
  };

  const first = await start();
  await act(() => jest.advanceTimersByTimeAsync(1900));
  expect(first.current.isReady).toBe(false);
  // 1900 and 100 make the 2000 ms of LONGEST_WAIT. isConfigured stays false, as it may wait up to
  // 10,000 ms for the keys.
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(first.current).toEqual({ isReady: true, isConfigured: false, isClosed: false });
  // The answer comes after the wait was given up, yet it is still stored and told to the readers,
  // so isClosed changes without a new mount.
  answer(Response.json({ SHOW_MAINTENANCE_SCREEN: true }));
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(first.current).toEqual({ isReady: true, isConfigured: true, isClosed: true });

  const second = await start();
  expect(second.current).toEqual({ isReady: true, isConfigured: false, isClosed: true }); // keys may have changed
  // An empty answer replaces the kept values as a whole: the key is gone, so its default, false,
  // holds again.
  answer(Response.json({}));
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(second.current).toEqual({ isReady: true, isConfigured: true, isClosed: false });

  const third = await start();
  // This request is never answered. After ten seconds `configured` falls back on the kept values,
  // which are already loaded.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(third.current.isConfigured).toBe(true);
  jest.useRealTimers();
});

test("kept values that can't be read are fetched anew", async () => {
  jest.spyOn(console, "warn").mockImplementation();
  // The JSON breaks off inside a name, so it can't be parsed. ask() then treats the launch as a
  // first start, and isReady waits for the fetched values.
  createMMKV({ id: "remote-config" }).set("values", '{"META_APP');
  globalThis.fetch = async () => Response.json({ META_APP_ID: "13" });
  await load();
  expect(getRemoteConfig().META_APP_ID).toBe("13");
});

test("an override holds while both its switches are on, and never in the record", () => {
  // Sets the key's flag and turns its value from undefined to true, but the global switch is still
  // off, so the default is read.
  toggleBooleanRemoteConfigKey("SHOW_MAINTENANCE_SCREEN");
  expect(getRemoteConfigValue("SHOW_MAINTENANCE_SCREEN")).toBe(false);
  toggleGlobalOverrideRemoteConfig();
  expect(getRemoteConfigValue("SHOW_MAINTENANCE_SCREEN")).toBe(true);

  // Now the global switch is on and the key's flag is off: 7 is stored, while 300,000 is still
  // read.
  setNumberRemoteConfigKey("GRAPHQL_DEFAULT_TIMEOUT", 7);
  expect(getRemoteConfigValue("GRAPHQL_DEFAULT_TIMEOUT")).toBe(300_000);
  toggleOverrideRemoteConfigKey("GRAPHQL_DEFAULT_TIMEOUT");
  expect(getRemoteConfigValue("GRAPHQL_DEFAULT_TIMEOUT")).toBe(7);

  // A flag without a value gives undefined although the default is true. getRemoteConfig doesn't
  // look at overrides at all.
  toggleOverrideRemoteConfigKey("ENABLE_IMAGE_SEARCH", true);
  expect(getRemoteConfigValue("ENABLE_IMAGE_SEARCH")).toBeUndefined();
  expect(getRemoteConfig().ENABLE_IMAGE_SEARCH).toBe(true);
});

test("a value of the wrong type is refused and changes nothing", () => {
  // Taken as text because the store is changed in place: a second reference to it would always
  // equal itself.
  const before = JSON.stringify(development);

  expect(() => toggleBooleanRemoteConfigKey("META_APP_ID")).toThrow(
    "Cannot toggle META_APP_ID because it is not a boolean remote config key.",
  );
  expect(() => setStringRemoteConfigKey("FORCE_CLEAR_CACHE", "yes")).toThrow(
    "Cannot set FORCE_CLEAR_CACHE because it is not a string remote config key.",
  );
  expect(() => setNumberRemoteConfigKey("META_APP_ID", 1)).toThrow(
    "Cannot toggle META_APP_ID because it is not a number remote config key.",
  );
  expect(JSON.stringify(development)).toBe(before);
});

test("overrides and overlays outlive a restart; clearing the overrides leaves the overlays", async () => {
  const afterRestart = () => {
    let restarted = development;
    // A fresh module registry runs development.ts again, so its store is built from what was saved
    // and not from the object in memory.
    jest.isolateModules(() => {
      restarted = require("./development").development;
    });
    return restarted;
  };
  toggleStatusBarOverlay();
  toggleBooleanRemoteConfigKey("FORCE_CLEAR_CACHE");
  toggleOverrideRemoteConfigKey("UPDATE_NOTIFICATION_TIMEOUT_IN_MINUTES", true);
  // Gives the store a turn to save the changes before the fresh module reads them.
  await Promise.resolve();
  expect(afterRestart()).toEqual(development);
  expect(development).toMatchObject({ showStatusBarOverlay: true, FORCE_CLEAR_CACHE: true });

  clearAllOverrideRemoteConfigKeys();
  await Promise.resolve();
  expect(afterRestart()).toMatchObject({
    showStatusBarOverlay: true,
    FORCE_CLEAR_CACHE: undefined,
    overrideFORCE_CLEAR_CACHE: false,
    overrideUPDATE_NOTIFICATION_TIMEOUT_IN_MINUTES: false,
  });
});
