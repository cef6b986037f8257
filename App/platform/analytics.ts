/*
 * Passes events and user properties to Firebase Analytics, and does nothing where `vendor` gives
 * no service. Events and properties first wait for `permission`, while the switch for collecting
 * goes through at once. All of them end in `send`, which keeps failures from the callers.
 */
import type { Analytics } from "./analytics.types";
import { vendor } from "./vendor";

type Sdk = typeof import("@react-native-firebase/analytics");

const firebase = vendor("NativeRNFBTurboAnalytics", () => {
  const sdk: Sdk = require("@react-native-firebase/analytics");
  return { sdk, service: sdk.getAnalytics() };
});

/**
 * Settled from the start: without a call of `holdUntil` nothing waits.
 */
let permission: Promise<unknown> = Promise.resolve();

export const analytics: Analytics = {
  holdUntil(answer) {
    // A failed answer ends the waiting too; otherwise each later event would reject. What the
    // answer says isn't looked at here.
    permission = answer.catch(() => {});
  },
  async logEvent(name, params) {
    await permission;
    await send((sdk, service) => sdk.logEvent(service, name, params));
  },
  async setUserProperty(name, value) {
    await permission;
    await send((sdk, service) => sdk.setUserProperty(service, name, value ?? null));
  },
  setEnabled: (enabled) => send((sdk, service) => sdk.setAnalyticsCollectionEnabled(service, enabled)),
};

async function send(call: (sdk: Sdk, service: ReturnType<Sdk["getAnalytics"]>) => unknown) {
  const linked = firebase();
  if (!linked) return;
  try {
    // Awaited inside the `try`, so that a rejected promise is caught like a thrown error.
    await call(linked.sdk, linked.service);
  } catch (error) {
    // The SDK refuses names and values that the service wouldn't take: worth knowing while developing.
    if (__DEV__) console.warn("Analytics:", error);
  }
}
