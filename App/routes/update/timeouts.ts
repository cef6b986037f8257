import { getRemoteConfigValue, type RemoteConfigKey } from "@config/remoteConfig";
import { getAsyncStorageNumber } from "@storage";

const units = { seconds: 1000, minutes: 60_000, hours: 3_600_000, days: 86_400_000 };

type Timeout = {
  /** Where the time of the last occasion is kept. */
  flagKey: string;
  unit: keyof typeof units;
  /** Names the pause until the next one, in `unit`. */
  remoteConfigKey: RemoteConfigKey;
};

export function getNextTimeout({ flagKey, unit, remoteConfigKey }: Timeout) {
  const last = getAsyncStorageNumber(flagKey);
  if (!last) return new Date();
  const pause = Number(getRemoteConfigValue(remoteConfigKey) ?? 0) * units[unit];
  return new Date(last + pause);
}

/** Whether the pause since the last occasion is over. */
export const isTimeout = (timeout: Timeout) =>
  !getAsyncStorageNumber(timeout.flagKey) || getNextTimeout(timeout).getTime() < Date.now();
