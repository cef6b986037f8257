/*
 * Takes one forced reset through its conditions on a fake clock: the remote flag, open work and
 * the pause since the last reset.
 */
import { toggleBooleanRemoteConfigKey, toggleGlobalOverrideRemoteConfig } from "@config/development";
import { queryClient } from "@domain/queryClient";
import { openWork } from "@platform/openWork";
import { AsyncStorageKeys, getAsyncStorageItem, setAsyncStorageItem } from "@storage";
import { resetCache, shouldForceResetCache } from "./cacheReset";

test("a forced reset keeps the session, waits for the end of a payment, and is not due again at once", async () => {
  jest.useFakeTimers({ now: 1_000_000 });
  expect(shouldForceResetCache()).toBe(false);
  toggleBooleanRemoteConfigKey("FORCE_CLEAR_CACHE");
  toggleGlobalOverrideRemoteConfig(true);
  // No reset is on record yet, so no pause applies.
  expect(shouldForceResetCache()).toBe(true);
  const endPayment = openWork.begin();
  expect(shouldForceResetCache()).toBe(false);
  endPayment();
  jest.advanceTimersByTime(1000);
  expect(shouldForceResetCache()).toBe(true);

  queryClient.setQueryData(["categories"], ["Mujer"]);
  setAsyncStorageItem(AsyncStorageKeys.userId, "ana");
  await resetCache();

  expect(queryClient.getQueryData(["categories"])).toBeUndefined();
  expect(getAsyncStorageItem(AsyncStorageKeys.userId)).toBe("ana");
  // The reset was recorded at 1,001,000 and the pause is 300,000 ms. At 1,301,000 the strict
  // comparison still says no; one millisecond later it says yes.
  jest.advanceTimersByTime(300_000);
  expect(shouldForceResetCache()).toBe(false);
  jest.advanceTimersByTime(1);
  expect(shouldForceResetCache()).toBe(true);
});
