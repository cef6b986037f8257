import { getRemoteConfig } from "@config/remoteConfig";
import { metaSdk } from "@platform/metaSdk";
import { useEffect } from "react";

/** Sets the Meta SDK up once its keys have arrived. */
export function useMeta(isReady = false) {
  useEffect(() => {
    if (!isReady) return;
    const { META_APP_ID, META_CLIENT_TOKEN } = getRemoteConfig();
    metaSdk.configure({ appId: META_APP_ID, clientToken: META_CLIENT_TOKEN });
  }, [isReady]);
}
