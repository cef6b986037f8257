import type { MetaSdk } from "./metaSdk.types";
import { vendor } from "./vendor";

const meta = vendor("FBSettings", (): typeof import("react-native-fbsdk-next") =>
  require("react-native-fbsdk-next"),
);

let configured = "";

export const metaSdk: MetaSdk = {
  configure({ appId, clientToken }) {
    const settings = `${appId} ${clientToken}`;
    if (!appId || !clientToken || settings === configured) return;
    const sdk = meta();
    if (!sdk) return;
    sdk.Settings.setAppID(appId);
    sdk.Settings.setClientToken(clientToken);
    sdk.Settings.initializeSDK();
    configured = settings;
  },
  logEvent(name, params) {
    const logger = configured ? meta()?.AppEventsLogger : undefined;
    logger?.logEvent(logger.AppEvents[name], params);
  },
};
