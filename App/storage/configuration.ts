import { settings } from "@config/settings";
import { useMMKVBoolean, useMMKVString } from "react-native-mmkv";
import type { StoredValue } from "./keyValue";
import { openStore } from "./openStore";
import { keep, useStoredObject } from "./storedObject";

export const ConfigurationStorageKeys = {
  ActiveEnvironment: "active-environment",
  IsMockedGraphqlUrl: "is-mocked-graphql-url",
  AirshipChannelId: "airship-channel-id",
  Appetize: "appetize",
  UseStorybook: "use-storybook",
} as const;

/** How a hosted preview session shows the content server's content. */
export type PreviewRecord = {
  isAppetize: boolean;
  isPublished: boolean;
  isArchived: boolean;
  /** The moment that schedules are evaluated at, in milliseconds since 1970. */
  timeOverride: number;
  appId: string;
  /** In minutes, UTC minus local time. */
  timezoneOffset: number;
  /** A shopper's start adds it once there is time. */
  timezone?: string;
};

/** Choices of developers and previews. Nothing clears them, not even a sign-out. */
export const configurationStorage = openStore({ id: "configuration" });

export const getBooleanConfigurationItem = (key: string) => configurationStorage.getBoolean(key) ?? false;
export const getStringConfigurationItem = (key: string) => configurationStorage.getString(key);
export const getActiveEnvironment = () =>
  getStringConfigurationItem(ConfigurationStorageKeys.ActiveEnvironment) ?? settings.activeEnv;

export const setConfigurationItem = (key: string, value: StoredValue) =>
  keep(configurationStorage, key, value);

export const useConfigurationString = (key: string) => useMMKVString(key, configurationStorage);
export const useConfigurationBoolean = (key: string) => useMMKVBoolean(key, configurationStorage);
export const useConfigurationObject = <Value extends object>(key: string) =>
  useStoredObject<Value>(key, configurationStorage);

export const useAppetize = () => useConfigurationObject<PreviewRecord>(ConfigurationStorageKeys.Appetize);

export function useActiveEnvironment() {
  const [environment, setEnvironment] = useConfigurationString(ConfigurationStorageKeys.ActiveEnvironment);
  return [environment ?? settings.activeEnv, setEnvironment] as const;
}
