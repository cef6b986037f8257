/*
 * Keeps one persisted object that holds the overlay switches, a value for each remote config key
 * and the `override…` flags beside those values. getRemoteConfigValue takes a value from here only
 * while overrideRemoteConfig and the key's own flag are both on, so storing a value is not enough
 * to make it count. The functions below change the object in place, and remoteConfig.ts follows
 * those changes to tell its readers.
 */
import { persistedStore } from "@storage/persistedStore";
import {
  REMOTE_CONFIG_DEFAULT_VALUES,
  type RemoteConfigKey,
  RemoteConfigKeys,
  type RemoteConfigValues,
} from "./remoteConfigDefaults";

const overlays = {
  showStatusBarOverlay: false,
  showNavigationBarOverlay: false,
  showKeyboardAwareScrollViewBottomOffsetOverlay: false,
  showScreenSafeAreaOverlay: false,
  overrideRemoteConfig: false,
  showProductListItemOverlay: false,
  showProductListVitalsOverlay: false,
  showUpdateNotificationOverlay: false,
};

type Values = { [Key in RemoteConfigKey]?: RemoteConfigValues[Key] };
type Flags = { [Key in `override${RemoteConfigKey}`]?: boolean };

/**
 * Undefined stands for "no value chosen". With both switches on it is still returned, in place of
 * the default.
 */
const noValues = Object.keys(REMOTE_CONFIG_DEFAULT_VALUES).map((key) => [key, undefined]);
const noFlags = Object.keys(RemoteConfigKeys).map((key) => [`override${key}`, false]);

/** What developers switch on their own device: debug overlays, and values in place of the remote ones. */
export const development = persistedStore("development", {
  ...overlays,
  ...(Object.fromEntries(noValues) as Values),
  ...(Object.fromEntries(noFlags) as Flags),
});

/**
 * The same object under a looser type, so that a value can be written by a key known only at run
 * time. The compiler no longer checks these writes; expectType does.
 */
const values: Record<string, unknown> = development;

const toggle = (field: keyof typeof overlays) => () => {
  development[field] = !development[field];
};

export const toggleStatusBarOverlay = toggle("showStatusBarOverlay");
export const toggleNavigationBarOverlay = toggle("showNavigationBarOverlay");
export const toggleKeyboardAwareScrollViewBottomOffsetOverlay = toggle(
  "showKeyboardAwareScrollViewBottomOffsetOverlay",
);
export const toggleScreenSafeAreaOverlay = toggle("showScreenSafeAreaOverlay");
export const toggleProductListItemOverlay = toggle("showProductListItemOverlay");
export const toggleProductListVitalsOverlay = toggle("showProductListVitalsOverlay");
export const toggleUpdateNotificationOverlay = toggle("showUpdateNotificationOverlay");

export function toggleGlobalOverrideRemoteConfig(value = !development.overrideRemoteConfig) {
  development.overrideRemoteConfig = value;
}

export function toggleOverrideRemoteConfigKey(key: RemoteConfigKey, value = !development[`override${key}`]) {
  development[`override${key}`] = value;
}

/**
 * Flips the value stored here, not the one the service gives: from undefined the first call makes
 * true, the second false. The key's flag is on after either.
 */
export function toggleBooleanRemoteConfigKey(key: RemoteConfigKey) {
  expectType("boolean", key, "toggle");
  toggleOverrideRemoteConfigKey(key, true);
  values[key] = !values[key];
}

/**
 * Leaves the key's flag as it is, so the text counts only once that is switched on too.
 */
export function setStringRemoteConfigKey(key: RemoteConfigKey, text: string) {
  expectType("string", key, "set");
  values[key] = text;
}

export function setNumberRemoteConfigKey(key: RemoteConfigKey, number: number) {
  expectType("number", key, "toggle");
  values[key] = number;
}

/**
 * Goes by the type of the key's default. Callers run it before they write, so a refused call
 * leaves the store as it was.
 */
function expectType(type: string, key: RemoteConfigKey, verb: string) {
  if (typeof REMOTE_CONFIG_DEFAULT_VALUES[key] === type) return;
  throw new Error(`Cannot ${verb} ${key} because it is not a ${type} remote config key.`);
}

export function clearOverrideRemoteConfigKey(key: RemoteConfigKey) {
  development[key] = undefined;
  development[`override${key}`] = false;
}

/**
 * Goes through the defaults, which include the timeout keys that RemoteConfigKeys leaves out. The
 * overlays stay as they are.
 */
export function clearAllOverrideRemoteConfigKeys() {
  toggleGlobalOverrideRemoteConfig(false);
  for (const key of Object.keys(REMOTE_CONFIG_DEFAULT_VALUES)) {
    clearOverrideRemoteConfigKey(key as RemoteConfigKey);
  }
}

/** A place for buttons of one's own: called once when the navigation is ready. */
export function setupDeveloperMenuButtons() {}
