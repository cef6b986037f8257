import { getRemoteConfigValue } from "@config/remoteConfig";
import { forgetAnswers } from "@domain/forgetAnswers";
import { openWork } from "@platform/openWork";
import { AsyncStorageKeys, getAsyncStorageNumber, setAsyncStorageItem } from "@storage";

/** Remote configuration can ask for fresh data, at most once in a while, and never amid a payment or a form. */
export function shouldForceResetCache() {
  if (openWork.isOpen() || !getRemoteConfigValue("FORCE_CLEAR_CACHE")) return false;
  const last = getAsyncStorageNumber(AsyncStorageKeys.lastForceClearCacheTimestamp);
  const pause = Number(getRemoteConfigValue("FORCE_CLEAR_CACHE_TIMEOUT_IN_SECONDS")) * 1000;
  return !last || last + pause < Date.now();
}

export async function resetCache() {
  setAsyncStorageItem(AsyncStorageKeys.lastForceClearCacheTimestamp, Date.now());
  await forgetAnswers();
}
