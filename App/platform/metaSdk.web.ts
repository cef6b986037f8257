/*
 * Puts events into `records.metaEvents` while tracking is enabled; the keys play no part here.
 */
import type { MetaSdk } from "./metaSdk.types";
import { records } from "./records";

let isEnabled = false;

export const metaSdk: MetaSdk = {
  configure() {},
  setEnabled(enabled) {
    isEnabled = enabled;
  },
  logEvent(name, params) {
    if (isEnabled) records.metaEvents.push({ name, params });
  },
};
