/*
 * Checks the conditions for the update notice one after another and returns the text of the first
 * that fails, or undefined when the notice may come. The order matters, because later checks rely
 * on the entry that earlier ones found for the latest version. It just reads: useVersionCheck
 * stores the time of the notice after getting undefined.
 */
import { getVersionDetails, hasTexts, type UpdateNotificationConfiguration } from "@domain/content";
import type { StoreVersion } from "@platform/appVersion.types";
import { TimeoutKeys } from "@storage";
import { formatDistanceToNow } from "date-fns/formatDistanceToNow";
import { getNextTimeout, isTimeout } from "./timeouts";

const pause = {
  flagKey: TimeoutKeys.lastTimeUpdateNotificationShown,
  unit: "minutes",
  remoteConfigKey: "UPDATE_NOTIFICATION_TIMEOUT_IN_MINUTES",
} as const;

/** Why the notice of a new version isn't shown now, for developers; nothing when it is. */
export function reasonNotToNotify(
  update: StoreVersion | undefined,
  configuration: UpdateNotificationConfiguration | null,
) {
  if (!update) return "No update data found";
  const { isNeeded, latestVersion: latest, currentVersion: current } = update;
  if (!isNeeded) {
    return `No need to update to latest version. Latest Version: ${latest}. Current Version: ${current}`;
  }
  if (!configuration) return "UpdateNotification screen configuration is not configured in the CMS";

  const details = getVersionDetails(configuration, latest);
  if (!details) return `No release notes found for version ${latest} in the CMS.`;
  const now = new Date();
  if (!details.showStartDateTime) {
    return `No showStartDateTime configured for version ${latest} in the CMS. ${now.toISOString()}`;
  }
  const start = new Date(details.showStartDateTime);
  if (start > now) return `Cannot show update notification yet. ShowStartDateTime: ${start.toUTCString()}`;
  // Without an end the notice has no last day. Both bounds are inclusive: a start or an end equal
  // to now still passes.
  const end = details.showEndDateTime && new Date(details.showEndDateTime);
  if (end && end < now) {
    return `Cannot show update notification anymore. ShowEndDateTime: ${end.toUTCString()}`;
  }

  if (details.releaseNotes?.some((note) => !hasTexts(note))) {
    return "The texts of the release notes have not arrived";
  }

  // Despite its name, isTimeout is true when the pause is over or no earlier notice is stored.
  if (!isTimeout(pause)) {
    return `Timeout is not reached yet. Next timeout: ${formatDistanceToNow(getNextTimeout(pause))}`;
  }
}
