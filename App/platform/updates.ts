import * as Updates from "expo-updates";
import { AppState } from "react-native";
import { openWork } from "./openWork";

export type UpdateStatus = "upToDate" | "installed" | "syncInProgress";

let isRunning = false;
const farewells: (() => void)[] = [];

/** New scripts between the releases of the app stores. Off in development, in the browser and without a key. */
export const updates = {
  /**
   * Looks for an update, or for the word that the running one is withdrawn, and installs it: at once, with a restart,
   * when asked to or when it is mandatory, else the next time the app comes back to the foreground. Only who asks for
   * it is interrupted in a payment or a form.
   */
  async sync(options: { deploymentKey: string; atOnce: boolean }): Promise<UpdateStatus> {
    if (isRunning) return "syncInProgress";
    if (__DEV__ || !Updates.isEnabled || !options.deploymentKey) return "upToDate";
    isRunning = true;
    try {
      await Updates.setExtraParamAsync("deployment-key", options.deploymentKey);
      const { isAvailable, isRollBackToEmbedded } = await Updates.checkForUpdateAsync();
      if (!isAvailable && !isRollBackToEmbedded) return "upToDate";
      const update = await Updates.fetchUpdateAsync();
      if (!update.isNew && !update.isRollBackToEmbedded) return "upToDate";
      if (options.atOnce) reload();
      else if (update.isNew && metadataOf(update.manifest).mandatory === "true") openWork.whenDone(reload);
      else reloadOnReturn();
      return "installed";
    } finally {
      isRunning = false;
    }
  },

  /** The name of the update that runs; none while the app runs the scripts it was released with. */
  label(): string | undefined {
    if (__DEV__ || Updates.isEmbeddedLaunch || !Updates.updateId) return undefined;
    return metadataOf(Updates.manifest).label ?? Updates.updateId.slice(0, 8);
  },

  /** The system tells nobody of a restart: it doesn't count as leaving the app. */
  beforeRestart(action: () => void) {
    farewells.push(action);
  },
};

/** What the update server says about an update. */
function metadataOf(manifest: object): { label?: string; mandatory?: string } {
  return "metadata" in manifest ? (manifest.metadata as object) : {};
}

function reload() {
  for (const action of farewells) action();
  void Updates.reloadAsync();
}

/** Who comes back from their bank's app or a mail with a code goes on where they left; a later return will do. */
function reloadOnReturn() {
  let wasAway = false;
  const subscription = AppState.addEventListener("change", (state) => {
    if (state === "background") wasAway = true;
    if (state !== "active" || !wasAway) return;
    wasAway = false;
    if (openWork.isOpen()) return;
    subscription.remove();
    reload();
  });
}
