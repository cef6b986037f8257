import { getRemoteConfig } from "@config/remoteConfig";
import { updates } from "@platform/updates";
import { useEffect } from "react";
import { Platform } from "react-native";

/** Looks for an over-the-air update once a launch, as soon as the remote configuration holds its key. */
export function useCodePush(isReady = false) {
  useEffect(() => {
    if (!isReady) return;
    updates.sync({ deploymentKey: getDeploymentKey(), atOnce: false }).catch(() => {
      // The next launch tries again.
    });
  }, [isReady]);
}

export function getDeploymentKey() {
  const { CODE_PUSH_DEPLOYMENT_KEY_IOS, CODE_PUSH_DEPLOYMENT_KEY_ANDROID } = getRemoteConfig();
  return Platform.OS === "ios" ? CODE_PUSH_DEPLOYMENT_KEY_IOS : CODE_PUSH_DEPLOYMENT_KEY_ANDROID;
}
