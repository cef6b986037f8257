import { crashMonitor } from "@platform/crashMonitor";

/** Runs once, before the root component is registered. Errors are reported with `notifyCrashMonitor`. */
export const startCrashMonitor = () => crashMonitor.start();
