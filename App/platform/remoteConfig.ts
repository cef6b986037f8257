/*
 * Picks the source of the configuration once, when the module loads: Firebase if `vendor` provides
 * it, else the sandbox's variant. The Firebase part fits the SDK's functions to `RemoteConfig`,
 * all of them on one service object.
 */
import { sandboxConfig } from "./remoteConfig.sandbox";
import type { RemoteConfig } from "./remoteConfig.types";
import { vendor } from "./vendor";

const firebase = vendor("NativeRNFBTurboConfig", (): RemoteConfig => {
  const sdk: typeof import("@react-native-firebase/remote-config") = require("@react-native-firebase/remote-config");
  const service = sdk.getRemoteConfig();
  return {
    async load(defaults, minimumInterval) {
      // Spread first, so that the other settings keep their values.
      service.settings = { ...service.settings, minimumFetchIntervalMillis: minimumInterval };
      service.defaultConfig = defaults;
      await sdk.activate(service); // `ensureInitialized` would fetch first on Android
      // Asked after activation, when fetched values are in force: a single "remote" one shows that
      // an earlier fetch succeeded.
      return Object.values(sdk.getAll(service)).some((value) => value.getSource() === "remote");
    },
    async fetch() {
      await sdk.fetchAndActivate(service);
    },
    getString: (key) => sdk.getString(service, key),
    getBoolean: (key) => sdk.getBoolean(service, key),
    getAll: () =>
      Object.fromEntries(
        Object.entries(sdk.getAll(service)).map(([key, value]) => [
          key,
          { value: value.asString(), source: value.getSource() },
        ]),
      ),
  };
});

/** Only development asks the sandbox: a customer's phone without Firebase keeps to the defaults. */
export const remoteConfig: RemoteConfig =
  firebase() ?? sandboxConfig(__DEV__ ? process.env.EXPO_PUBLIC_SANDBOX : undefined);
