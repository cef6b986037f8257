/*
 * Fills ordinary, secure and configuration storage, clears the cache twice at once and steps a
 * fake clock through the wait for the restart. The first two have to end up empty, the chosen
 * environment has to stay, and both presses together may restart the app once.
 */
import { development, toggleStatusBarOverlay } from "@config/development";
import {
  AsyncStorageKeys,
  ConfigurationStorageKeys,
  getActiveEnvironment,
  getSecureItem,
  SecureStorageKeys,
  setAsyncStorageItem,
  setConfigurationItem,
  setSecureItem,
  storage,
} from "@storage";
import { clearCache } from "./clearCache";

test("the app starts anew with nothing but the developers' choice of servers", async () => {
  const restart = jest.spyOn(globalThis.expo, "reloadAppAsync").mockResolvedValue();
  setAsyncStorageItem(AsyncStorageKeys.userId, "ana");
  await setSecureItem(SecureStorageKeys.username, "ana@marvosa.test");
  setConfigurationItem(ConfigurationStorageKeys.ActiveEnvironment, "staging_development");
  toggleStatusBarOverlay();

  // Microtasks and immediates stay real, so the awaited clearing can finish while its timer stands
  // still.
  jest.useFakeTimers({ doNotFake: ["queueMicrotask", "setImmediate", "nextTick"] });
  await Promise.all([clearCache(), clearCache()]); // pressed twice
  expect(storage.getAllKeys()).toEqual([]);
  expect(await getSecureItem(SecureStorageKeys.username)).toBeFalsy();

  toggleStatusBarOverlay(); // writes the whole store, with what it held before
  await Promise.resolve();
  // The flag is off again because the second toggle flipped the value held in memory, which the
  // clearing hadn't touched.
  expect(development.showStatusBarOverlay).toBe(false);
  // 4999 ms and 1 ms make up the full 5000; a timer left from the first press would show as a
  // second call.
  jest.advanceTimersByTime(4999);
  expect(restart).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(restart).toHaveBeenCalledTimes(1);
  expect(storage.getAllKeys()).toEqual([]);
  expect(getActiveEnvironment()).toBe("staging_development");
});
