import { queryClient } from "@domain/queryClient";
import { whenQuiet } from "@domain/whenQuiet";
import { lookUpVersion } from "@platform/appVersion";
import type { StoreVersion } from "@platform/appVersion.types";
import { useQuery } from "@tanstack/react-query";

export const VersionCheckKeys = { needUpdate: ["needUpdate"] as const };

/** What the app store tells about the newest version. The Play Store does it in a page as large as a home screen. */
export const useNeedUpdate = () =>
  useQuery({
    queryKey: VersionCheckKeys.needUpdate,
    async queryFn() {
      await whenQuiet();
      return lookUpVersion();
    },
    meta: { keepOnDevice: true, patient: true },
  });

/** Whether the last look found a newer version. */
export const isUpdateKnown = () =>
  !!queryClient.getQueryData<StoreVersion>(VersionCheckKeys.needUpdate)?.isNeeded;
