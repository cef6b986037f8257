import { AccessibilityInfo } from "react-native";
import type { MetaSdk } from "./metaSdk.types";
import { vendor } from "./vendor";

type Sdk = typeof import("react-native-fbsdk-next");

// Each by its own file: the package as a whole would load the logger, too.
const settings = vendor(
  "FBSettings",
  (): Sdk["Settings"] => require("react-native-fbsdk-next/lib/commonjs/FBSettings").default,
);
/** On Android it keeps the keys that it finds when it loads, and fails without any. */
const logger = vendor(
  "FBAppEventsLogger",
  (): Sdk["AppEventsLogger"] => require("react-native-fbsdk-next/lib/commonjs/FBAppEventsLogger").default,
);

let keys = { appId: "", clientToken: "" };
let isEnabled = false;
/** Resolves when the SDK has its keys. */
let started: Promise<unknown> | undefined;

/** Who refuses to be tracked never gives it any keys. */
function start() {
  const { appId, clientToken } = keys;
  if (started || !isEnabled || !appId || !clientToken) return;
  const sdk = settings();
  if (!sdk) return;
  sdk.setAppID(appId);
  sdk.setClientToken(clientToken);
  sdk.initializeSDK();
  // None of these answers, but Android takes calls in turn: with the answer to a later one they are done.
  started = AccessibilityInfo.isReduceMotionEnabled();
}

async function send(name: Parameters<MetaSdk["logEvent"]>[0], params: Record<string, string>) {
  await started;
  const events = logger();
  events?.logEvent(events.AppEvents[name], params);
}

export const metaSdk: MetaSdk = {
  configure(next) {
    keys = next;
    start();
  },
  setEnabled(enabled) {
    isEnabled = enabled;
    start();
  },
  logEvent(name, params) {
    if (!isEnabled || !started) return;
    send(name, params).catch((error) => {
      if (__DEV__) console.warn("Meta:", error);
    });
  },
};
