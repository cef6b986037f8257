import { useRemoteConfigValue } from "@config/remoteConfig";
import { openWork } from "@platform/openWork";
import { useEffect, useState } from "react";

/** Whether there is maintenance. Word of it can come late: it takes nobody out of a payment or a form. */
export function useIsClosed() {
  const mustClose = useRemoteConfigValue("SHOW_MAINTENANCE_SCREEN") ?? false;
  const [isFree, setIsFree] = useState(mustClose);
  useEffect(() => openWork.whenDone(() => setIsFree(mustClose)), [mustClose]);
  return mustClose && isFree;
}
