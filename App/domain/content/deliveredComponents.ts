/*
 * Asks for delivered components by path and platform, each cached under its own key, with one path
 * also starting from its last stored answer.
 */
import { useQuery } from "@tanstack/react-query";
import { Platform } from "react-native";
import { remoteComponent } from "../clients/RemoteConnector";
import { remote } from "../clients/remote";
import { lastAnswer } from "./lastAnswer";

export const remoteComponentsQueryKeys = {
  getComponent: (path: string) => ["get-component", path] as const,
};

export const getComponent = (path: string) => remote.getComponent({ path, platform: Platform.OS });

const HOME_NOTICE = "Components/Home/BottomContentSlot";
/**
 * There is one storage key for this, so only one path may use it: a second would overwrite the
 * answer of the first.
 */
const withLastNotice = lastAnswer("last-notice", remoteComponent);

/** A delivered component, kept on the device: it shows at once on the next launch. */
export function useGetRemoteComponentQuery(path: string) {
  const load = () => getComponent(path);
  return useQuery({
    queryKey: remoteComponentsQueryKeys.getComponent(path),
    ...(path === HOME_NOTICE ? withLastNotice(load) : { queryFn: load }),
    meta: { keepOnDevice: true },
  });
}
