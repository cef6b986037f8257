import type { MetaSdk } from "./metaSdk.types";
import { records } from "./records";

export const metaSdk: MetaSdk = {
  configure() {},
  logEvent: (name, params) => void records.metaEvents.push({ name, params }),
};
