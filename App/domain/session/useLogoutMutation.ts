import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { openGuestSession } from "./renewal";
import { startAfresh } from "./startAfresh";
import { clearStoredData } from "./storedSession";

const logout = {
  /** Never fails: afterwards there is a guest's session, or none yet. */
  async mutate() {
    await clearStoredData();
    await startAfresh(openGuestSession).catch(notifyCrashMonitor);
  },
};

export const useLogoutMutation = () => logout;
