import { lookUpVersion } from "@platform/appVersion";
import { useQuery } from "@tanstack/react-query";

export const VersionCheckKeys = { needUpdate: ["needUpdate"] as const };

/** What the app store tells about the newest version. */
export const useNeedUpdate = () =>
  useQuery({
    queryKey: VersionCheckKeys.needUpdate,
    queryFn: lookUpVersion,
    meta: { keepOnDevice: true },
  });
