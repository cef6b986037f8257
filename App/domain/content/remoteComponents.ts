import { useQuery } from "@tanstack/react-query";
import { Platform } from "react-native";
import { remote } from "../clients/remote";

export const remoteComponentsQueryKeys = {
  getComponent: (path: string) => ["get-component", path] as const,
};

export const getComponent = (path: string) => remote.getComponent({ path, platform: Platform.OS });

/** A delivered component, kept on the device: it shows at once on the next launch. */
export const useGetRemoteComponentQuery = (path: string) =>
  useQuery({
    queryKey: remoteComponentsQueryKeys.getComponent(path),
    queryFn: () => getComponent(path),
    meta: { keepOnDevice: true },
  });
