import type { MetaSdk } from "./metaSdk.types";
import { vendor } from "./vendor";

const meta = vendor("FBSettings", (): typeof import("react-native-fbsdk-next") =>
  require("react-native-fbsdk-next"),
);

let keys = { appId: "", clientToken: "" };
let isEnabled = false;
let startedWith = "";

/** Once it has its keys it reports by itself, the start of the app first: who refuses never gives it any. */
function start() {
  const { appId, clientToken } = keys;
  const settings = `${appId} ${clientToken}`;
  if (!isEnabled || !appId || !clientToken || settings === startedWith) return;
  const sdk = meta();
  if (!sdk) return;
  sdk.Settings.setAppID(appId);
  sdk.Settings.setClientToken(clientToken);
  sdk.Settings.initializeSDK();
  startedWith = settings;
}

export const metaSdk: MetaSdk = {
  configure(settings) {
    keys = settings;
    start();
  },
  setEnabled(enabled) {
    isEnabled = enabled;
    start();
  },
  logEvent(name, params) {
    const logger = isEnabled && startedWith ? meta()?.AppEventsLogger : undefined;
    logger?.logEvent(logger.AppEvents[name], params);
  },
};
