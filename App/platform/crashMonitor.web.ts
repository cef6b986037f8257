/*
 * Gathers errors in `records`: uncaught ones and unhandled rejections once started, caught ones
 * through `notify`, which prints them too.
 */
import type { CrashMonitor } from "./crashMonitor.types";
import { records } from "./records";

export const crashMonitor: CrashMonitor = {
  start() {
    addEventListener("error", ({ error }) => records.errors.push(error));
    addEventListener("unhandledrejection", ({ reason }) => records.errors.push(reason));
  },
  notify(error) {
    console.warn(error);
    records.errors.push(error);
  },
};
