import { onSessionEnd } from "@domain/session";
import { files } from "@platform/files";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";

const clear = () => files.clear().catch(notifyCrashMonitor);

/** Statements tell what somebody has bought: none outlasts its reader's session, nor the run of the app. */
export function forgetDownloads() {
  onSessionEnd(clear);
  void clear();
}
