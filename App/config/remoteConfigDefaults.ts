/*
 * Holds the default of each remote config key and derives the key types and key lists from the
 * same tables, so they can't drift apart. The merged table is handed to the service on loading and
 * is the fallback when a value is missing or can't be read.
 */
import { settings } from "./settings";

const values = {
  STOREFRONT_DEV_AUTH_USERNAME: "",
  STOREFRONT_DEV_AUTH_PASSWORD: "",
  STOREFRONT_STG_AUTH_USERNAME: "",
  STOREFRONT_STG_AUTH_PASSWORD: "",
  CODE_PUSH_DEPLOYMENT_KEY_IOS: "",
  CODE_PUSH_DEPLOYMENT_KEY_ANDROID: "",
  AIRSHIP_APP_SECRET: "",
  AIRSHIP_APP_KEY: "",
  SHOW_DEVELOPER_MENU: false,
  ENABLE_IMAGE_SEARCH: true,
  ENABLE_CREDIT_SECTION: true,
  DELETE_ACCOUNT_URL: settings.deleteAccountUrl,
  SHOW_MAINTENANCE_SCREEN: false,
  USE_WEBVIEW_ADDRESSES: false,
  ENABLE_IN_APP_REVIEW: true,
  HIDE_HEADER_WEBVIEW_COOKIE_KEY: "hideHeader",
  HIDE_HEADER_WEBVIEW_COOKIE_VALUE: true,
  META_APP_ID: "",
  META_CLIENT_TOKEN: "",
  GRAPHQL_DEFAULT_TIMEOUT: 300_000,
  TOGGLE_CARD_TIMEOUT_IN_MS: 60_000,
  MAX_RECENT_SEARCHES_TO_SHOW: 5,
  MAX_RECENT_SEARCHES_TO_SAVE: 10,
  SECONDS_TO_WAIT_BEFORE_NEXT_REVIEW_REQUEST: 259_200,
  SHOW_IN_APP_REVIEW_LOGS: false,
  SHOW_TOGGLE_CARD: false,
  SHOW_TOGGLE_SECONDARY_CARD: false,
  FORCE_CLEAR_CACHE: false,
  FORCE_CLEAR_CACHE_TIMEOUT_IN_SECONDS: 300,
  ENABLE_PREDICTIVE_SEARCH: false,
};

/**
 * Apart from `values` so that its key lands in RemoteConfigTimeoutKeys and not in
 * RemoteConfigKeys; the merged defaults hold both.
 */
const timeouts = { UPDATE_NOTIFICATION_TIMEOUT_IN_MINUTES: 15 };

/** What the remote-configuration service's keys say before it answers. The type of each value binds, too. */
export const REMOTE_CONFIG_DEFAULT_VALUES = { ...values, ...timeouts };

export type RemoteConfigValues = typeof REMOTE_CONFIG_DEFAULT_VALUES;
export type RemoteConfigKey = keyof RemoteConfigValues;

/**
 * Maps each name to itself: { A: 1 } gives { A: "A" }. The cast restores the exact names, which
 * Object.fromEntries loses.
 */
const keysOf = <Table extends object>(table: Table) =>
  Object.fromEntries(Object.keys(table).map((key) => [key, key])) as { [Key in keyof Table]: Key };

/**
 * development.ts builds its initial override flags from this list, so a key in `timeouts` starts
 * without one, which reads as off.
 */
export const RemoteConfigKeys = keysOf(values);
export const RemoteConfigTimeoutKeys = keysOf(timeouts);
