export {
  getRemoteConfig,
  getRemoteConfigValue,
  REMOTE_CONFIG_DEFAULT_VALUES,
  RemoteConfigKeys,
  RemoteConfigTimeoutKeys,
  useLoadRemoteConfig,
} from "@config/remoteConfig";
export * from "./cardsTurnedOff";
export * from "./clientPersister";
export * from "./configuration";
export * from "./keyValue";
export * from "./persistence";
export * from "./recentSearches";
export {
  clearSecureStorage,
  creditOptions,
  getSecureItem,
  getToken,
  removeSecureItem,
  removeToken,
  SecureStorageKeys,
  secureStorageOptions,
  setSecureItem,
  setToken,
} from "./secure";
