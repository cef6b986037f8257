import { toggleBooleanRemoteConfigKey, toggleGlobalOverrideRemoteConfig } from "@config/development";
import { apolloClient } from "@domain/graphql/client";
import { queryClient } from "@domain/queryClient";
import { AsyncStorageKeys, getAsyncStorageItem, setAsyncStorageItem } from "@storage";
import { resetCache, shouldForceResetCache } from "./cacheReset";

test("a forced reset keeps the session, survives a failing server, and is not due again at once", async () => {
  jest.useFakeTimers({ now: 1_000_000 });
  expect(shouldForceResetCache()).toBe(false);
  toggleBooleanRemoteConfigKey("FORCE_CLEAR_CACHE");
  toggleGlobalOverrideRemoteConfig(true);
  expect(shouldForceResetCache()).toBe(true);

  queryClient.setQueryData(["categories"], ["Mujer"]);
  setAsyncStorageItem(AsyncStorageKeys.userId, "ana");
  jest.spyOn(apolloClient, "refetchObservableQueries").mockRejectedValue(new Error("503"));
  await resetCache();

  expect(queryClient.getQueryData(["categories"])).toBeUndefined();
  expect(getAsyncStorageItem(AsyncStorageKeys.userId)).toBe("ana");
  jest.advanceTimersByTime(300_000);
  expect(shouldForceResetCache()).toBe(false);
  jest.advanceTimersByTime(1);
  expect(shouldForceResetCache()).toBe(true);
});
