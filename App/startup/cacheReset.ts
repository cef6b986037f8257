import { getRemoteConfigValue } from "@config/remoteConfig";
import { apolloClient } from "@domain/graphql/client";
import { clearQueryCache } from "@domain/queryClient";
import { AsyncStorageKeys, getAsyncStorageNumber, setAsyncStorageItem } from "@storage";

/** Remote configuration can ask for fresh data, at most once in a while. */
export function shouldForceResetCache() {
  if (!getRemoteConfigValue("FORCE_CLEAR_CACHE")) return false;
  const last = getAsyncStorageNumber(AsyncStorageKeys.lastForceClearCacheTimestamp);
  const pause = Number(getRemoteConfigValue("FORCE_CLEAR_CACHE_TIMEOUT_IN_SECONDS")) * 1000;
  return !last || last + pause < Date.now();
}

/** Empties what servers told; the session stays. Screens in front ask anew, and show when that fails. */
export async function resetCache() {
  setAsyncStorageItem(AsyncStorageKeys.lastForceClearCacheTimestamp, Date.now());
  await Promise.allSettled([clearQueryCache({ refetch: true }), apolloClient.resetStore()]);
}
