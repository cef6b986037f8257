import { ToastHelper } from "@lib/ToastHelper";
import { type UpdateStatus, updates } from "@platform/updates";
import { getDeploymentKey } from "./useCodePush";

const messages: Record<UpdateStatus, string> = {
  upToDate: "The app is up-to-date with the CodePush server.",
  installed: "An available update has been installed and run immediately",
  syncInProgress:
    "There is an ongoing sync operation running which prevents the current call from being executed.",
};

/** Updates at once and tells the outcome: for the developer menu. */
export const useCodePushManualSync = () => sync;

function sync() {
  updates.sync({ deploymentKey: getDeploymentKey(), atOnce: true }).then(
    (status) => ToastHelper.info(messages[status]),
    (error) => ToastHelper.error(asJson(error)),
  );
}

/** An error's own message isn't part of its JSON text. */
const asJson = (error: unknown) =>
  JSON.stringify(error instanceof Error ? { ...error, message: error.message } : error);
