import { analyticsEvents } from "@analytics";
import { AppIdToEnvironments, getEnvironmentValues } from "@config/appConfig";
import { deviceTimezone, previewRecord } from "@config/previewRecord";
import { ocapi, ocapiConnectorOption } from "@domain/clients/ocapi";
import { remote, remoteConnectorOption } from "@domain/clients/remote";
import { airshipService } from "@domain/notifications/airship";
import { tellServicesAgain } from "@domain/session/storedSession";
import { whenQuiet } from "@domain/whenQuiet";
import { analytics } from "@platform/analytics";
import { inTime } from "@platform/inTime";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { readPreviewPreferences } from "@platform/previewPreferences";
import { ConfigurationStorageKeys, type PreviewRecord, setConfigurationItem } from "@storage";
import { getAppetize } from "@storage/getAppetize";
import { watchForeground } from "./foreground";
import { getTrackingServiceState, whenAskable } from "./trackingState";

/** The shop opens behind a question that nobody answers, and without a service that stays silent. */
const LONGEST_WAIT = 1000;
const LONGEST_QUESTION = 60_000;

const isOn = (text?: string) => text === "1" || text === "true";

/**
 * Finds out whether the app runs for a shopper or in a hosted preview session, and gets it ready for that. `onKnown`
 * hears when the content server can be asked for what belongs to it.
 */
export async function prepareEnvironment(onKnown = (_preview: PreviewRecord) => {}) {
  const preferences = await readPreviewPreferences();
  const isPreview = "isAppetize" in preferences;
  const preview = isPreview ? preparePreview(preferences) : shoppersRecord(preferences.appId);
  setConfigurationItem(ConfigurationStorageKeys.Appetize, preview);
  onKnown(preview);
  if (isPreview) return;
  watchForeground();
  void whenQuiet().then(addTimezone);
  await startServices();
}

/** With the last start's time zone while the clock keeps its offset: the system takes as long for its name as for a screen. */
function shoppersRecord(appId?: string) {
  const record = previewRecord(false, appId);
  const last = getAppetize();
  const isKnown = last && !last.isAppetize && last.timezoneOffset === record.timezoneOffset;
  return isKnown ? { ...record, timezone: last.timezone } : record;
}

function addTimezone() {
  const preview = getAppetize();
  if (!preview || preview.timezone) return;
  setConfigurationItem(ConfigurationStorageKeys.Appetize, { ...preview, timezone: deviceTimezone() });
}

async function startServices() {
  const isInFront = whenAskable();
  const answer = isInFront.then(getTrackingServiceState).then(analyticsEvents.setEnabled);
  analytics.holdUntil(answer);
  // The push service has a question of its own, which would cover this one.
  void isInFront
    .then(() => inTime(LONGEST_QUESTION, () => answer))
    .catch(notifyCrashMonitor)
    .then(startPush)
    .then(tellServicesAgain)
    .catch(notifyCrashMonitor);
  await inTime(LONGEST_WAIT, () => answer);
}

const startPush = () =>
  airshipService((id) => setConfigurationItem(ConfigurationStorageKeys.AirshipChannelId, id));

function preparePreview(preferences: Record<string, string>) {
  const { env = "production", appId = getEnvironmentValues().remote.appId } = preferences;
  // A key that names no environment leaves the app where it is.
  const environment = AppIdToEnvironments[`${env}_${appId}`];
  if (environment) setConfigurationItem(ConfigurationStorageKeys.ActiveEnvironment, environment);

  remote.reconfigureClient(remoteConnectorOption());
  ocapi.reconfigureClient(ocapiConnectorOption());

  const usual = previewRecord(isOn(preferences.isAppetize), preferences.appId);
  return {
    ...usual,
    isPublished: preferences.isPublished === undefined || isOn(preferences.isPublished),
    isArchived: isOn(preferences.isArchived),
    timeOverride: Number(preferences.timeOverride) || usual.timeOverride,
    timezoneOffset: Number(preferences.timezoneOffset ?? usual.timezoneOffset),
    timezone: preferences.timezone ?? deviceTimezone(),
  };
}
