import { clearAllOverrideRemoteConfigKeys, clearOverrideRemoteConfigKey } from "@config/development";
import type { RemoteConfigKey } from "@config/remoteConfig";

const PAUSE = 500;

const waiting = new Map<RemoteConfigKey, ReturnType<typeof setTimeout>>();

/** Writes what was typed last for a key, after a pause: also when the screen has been left. */
export function writeSoon(key: RemoteConfigKey, write: () => void) {
  clearTimeout(waiting.get(key));
  waiting.set(key, setTimeout(write, PAUSE));
}

/** What was typed just before doesn't come back. */
export function clearOverride(key: RemoteConfigKey) {
  clearTimeout(waiting.get(key));
  clearOverrideRemoteConfigKey(key);
}

export function clearAllOverrides() {
  waiting.forEach(clearTimeout);
  clearAllOverrideRemoteConfigKeys();
}
