import { onlineManager } from "@tanstack/react-query";

/** For what failed without a network: runs once that is back, and never when it was there. */
export function whenOnlineAgain(retry: () => void) {
  if (onlineManager.isOnline()) return;
  const stop = onlineManager.subscribe(() => {
    stop();
    retry();
  });
}
