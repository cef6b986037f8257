import { queryClient } from "@domain/queryClient";
import { lookUpVersion } from "@platform/appVersion";
import type { StoreVersion } from "@platform/appVersion.types";
import { useQuery } from "@tanstack/react-query";

export const VersionCheckKeys = { needUpdate: ["needUpdate"] as const };

/** What the app store tells about the newest version. */
export const useNeedUpdate = () =>
  useQuery({
    queryKey: VersionCheckKeys.needUpdate,
    queryFn: lookUpVersion,
    meta: { keepOnDevice: true },
  });

/** Whether the last look found a newer version. */
export const isUpdateKnown = () =>
  !!queryClient.getQueryData<StoreVersion>(VersionCheckKeys.needUpdate)?.isNeeded;
