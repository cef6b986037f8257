/*
 * Keeps events and user properties in `records` instead of sending them; the switch decides
 * whether events are added.
 */
import type { Analytics } from "./analytics.types";
import { records } from "./records";

let isEnabled = true;

export const analytics: Analytics = {
  holdUntil() {},
  async logEvent(name, params = {}) {
    if (isEnabled) records.events.push({ name, params });
  },
  async setUserProperty(name, value) {
    records.userProperties[name] = value;
  },
  async setEnabled(enabled) {
    isEnabled = enabled;
  },
};
