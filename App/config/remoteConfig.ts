import { number } from "@lib/pure/shapes";
import { inTime } from "@platform/inTime";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { remoteConfig } from "@platform/remoteConfig";
import { useEffect, useState, useSyncExternalStore } from "react";
import { subscribe as follow } from "valtio";
import { development } from "./development";
import {
  REMOTE_CONFIG_DEFAULT_VALUES,
  type RemoteConfigKey,
  type RemoteConfigValues,
} from "./remoteConfigDefaults";

export * from "./remoteConfigDefaults";

const TEN_MINUTES = 600_000;

const defaults: Record<string, string | number | boolean | undefined> = REMOTE_CONFIG_DEFAULT_VALUES;

/** A first start goes on with the defaults then. */
const LONGEST_WAIT = 2000;

/** The keys of the last launch will do then. */
const LONGEST_WAIT_FOR_KEYS = 10_000;

const readers = new Set<() => void>();
const tellReaders = () => {
  for (const read of readers) read();
};
follow(development, tellReaders);

function ask(minimumInterval = TEN_MINUTES) {
  const loaded = remoteConfig.load(REMOTE_CONFIG_DEFAULT_VALUES, minimumInterval).catch((error) => {
    notifyCrashMonitor(error);
    return false; // as at a first start: what can't be read is fetched anew
  });
  const fetched = loaded
    .then(() => remoteConfig.fetch())
    .catch(notifyCrashMonitor)
    .then(tellReaders);
  const known = loaded.then((isKnown) => (isKnown ? undefined : fetched));
  return {
    configured: inTime(LONGEST_WAIT_FOR_KEYS, () => fetched).catch(() => known),
    ready: inTime(LONGEST_WAIT, () => known).catch(() => {}),
  };
}

let ahead: ReturnType<typeof ask> | undefined;

/** Fetches the values for this launch before anything is drawn. */
export function askForRemoteConfig() {
  ahead = ask();
}

/** At once, for who is shut out until a value changes. */
export const refreshRemoteConfig = () => void ask(0);

/** Waits for the fetched keys. Those of the last launch will do when none come in time; a failure ends it too. */
export const whenConfigured = async () => ahead?.configured;

/**
 * Ready with the values of the last launch, which hold until the fetched ones come. Only a first start waits for
 * these, and not for long. `isConfigured` is `whenConfigured` for what is drawn.
 */
export function useLoadRemoteConfig() {
  const [isReady, setIsReady] = useState(false);
  const [isConfigured, setIsConfigured] = useState(false);
  useEffect(() => {
    const { configured, ready } = ahead ?? ask();
    void configured.then(() => setIsConfigured(true));
    void ready.then(() => setIsReady(true));
  }, []);
  return { isReady, isConfigured };
}

/** For all that is drawn: it follows at once when the service or a developer says something else. */
export const useRemoteConfigValue = <Key extends RemoteConfigKey>(key: Key) =>
  useSyncExternalStore(subscribe, () => getRemoteConfigValue(key));

/** The same for one of the service's own values. */
export const useRemoteConfig = <Key extends keyof ReturnType<typeof getRemoteConfig>>(key: Key) =>
  useSyncExternalStore(subscribe, () => getRemoteConfig()[key]);

function subscribe(reader: () => void) {
  readers.add(reader);
  return () => void readers.delete(reader);
}

/** A value by the type of its default. A developer's override wins, also one without a value. */
export function getRemoteConfigValue<Key extends RemoteConfigKey>(
  key: Key,
): RemoteConfigValues[Key] | undefined {
  const overrides: Record<string, unknown> = development;
  if (development.overrideRemoteConfig && overrides[`override${key}`]) {
    return overrides[key] as RemoteConfigValues[Key] | undefined;
  }
  const byDefault = REMOTE_CONFIG_DEFAULT_VALUES[key];
  try {
    return read(key, byDefault) as RemoteConfigValues[Key];
  } catch (error) {
    notifyCrashMonitor(error);
    return byDefault;
  }
}

/** A key that only delivered components know has no default: it is read as text. */
function read(key: string, byDefault?: string | number | boolean) {
  const text = remoteConfig.getString(key);
  if (typeof byDefault !== "number" && typeof byDefault !== "boolean") return text;
  // The service has no value before its first load, and makes 0 of "300,000": a limit or a time-out must not be that.
  if (typeof byDefault === "number") return number(text) ?? byDefault;
  return text ? remoteConfig.getBoolean(key) : byDefault;
}

/** Every key with what the service says for it, whatever developers override. */
export const getAllRemoteConfig = () =>
  Object.entries(remoteConfig.getAll()).map(([key, { source }]) => {
    const byDefault = defaults[key];
    const type = typeof byDefault as "string" | "number" | "boolean" | "undefined";
    return [key, { type, value: read(key, byDefault), source }] as const;
  });

export type RemoteConfigEntry = ReturnType<typeof getAllRemoteConfig>[number][1];

/** The service's own values, whatever developers override. */
export const getRemoteConfig = () => ({
  STOREFRONT_DEV_AUTH_USERNAME: remoteConfig.getString("STOREFRONT_DEV_AUTH_USERNAME"),
  STOREFRONT_DEV_AUTH_PASSWORD: remoteConfig.getString("STOREFRONT_DEV_AUTH_PASSWORD"),
  STOREFRONT_STG_AUTH_USERNAME: remoteConfig.getString("STOREFRONT_STG_AUTH_USERNAME"),
  STOREFRONT_STG_AUTH_PASSWORD: remoteConfig.getString("STOREFRONT_STG_AUTH_PASSWORD"),
  CODE_PUSH_DEPLOYMENT_KEY_IOS: remoteConfig.getString("CODE_PUSH_DEPLOYMENT_KEY_IOS"),
  CODE_PUSH_DEPLOYMENT_KEY_ANDROID: remoteConfig.getString("CODE_PUSH_DEPLOYMENT_KEY_ANDROID"),
  AIRSHIP_APP_SECRET: remoteConfig.getString("AIRSHIP_APP_SECRET"),
  AIRSHIP_APP_KEY: remoteConfig.getString("AIRSHIP_APP_KEY"),
  SHOW_DEVELOPER_MENU: remoteConfig.getBoolean("SHOW_DEVELOPER_MENU"),
  ENABLE_IMAGE_SEARCH: remoteConfig.getBoolean("ENABLE_IMAGE_SEARCH"),
  ENABLE_CREDIT_SECTION: remoteConfig.getBoolean("ENABLE_CREDIT_SECTION"),
  USE_WEBVIEW_ADDRESSES: remoteConfig.getBoolean("USE_WEBVIEW_ADDRESSES"),
  META_APP_ID: remoteConfig.getString("META_APP_ID"),
  META_CLIENT_TOKEN: remoteConfig.getString("META_CLIENT_TOKEN"),
  ENABLE_PREDICTIVE_SEARCH: remoteConfig.getBoolean("ENABLE_PREDICTIVE_SEARCH"),
});
