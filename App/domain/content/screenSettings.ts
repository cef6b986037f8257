import { getEnvironmentValues } from "@config/appConfig";
import { anything, json, type Shape } from "@lib/pure/shapes";
import { queryOptions, useMutation, useQuery } from "@tanstack/react-query";
import { Platform } from "react-native";
import { type RemoteScreen, remoteScreen } from "../clients/RemoteConnector";
import { remote } from "../clients/remote";
import { lastAnswer } from "./lastAnswer";

export const screenQueryKeys = {
  getScreen: (screenName: string) => ["screens", screenName] as const,
};

/** Reads the versions anew each time, so that a change of environment counts from the next request on. */
function loadScreen(name: string) {
  const versions: Record<string, string | undefined> = getEnvironmentValues().remote.screens;
  return remote.getScreen({ name, version: versions[name], platform: Platform.OS });
}

const HOME = "Config";
const withLastConfig = lastAnswer("last-config", remoteScreen);

/** A screen's settings, kept only while something reads them: the next screen that opens sees what is new. */
export function remoteScreenQuery(screenName: string) {
  const load = () => loadScreen(screenName);
  return queryOptions({
    queryKey: screenQueryKeys.getScreen(screenName),
    ...(screenName === HOME ? withLastConfig(load) : { queryFn: load }),
    meta: { keepOnDevice: true },
    gcTime: 0,
  });
}

export const useGetRemoteScreenQuery = ({ screenName }: { screenName: string }) =>
  useQuery(remoteScreenQuery(screenName));

/** The same query: delivered components know it by this name too. */
export const useGetRemoteScreenWithoutReduxQuery = useGetRemoteScreenQuery;

/** Fetches a screen on demand, past the cache. */
export const useGetRemoteScreenMutation = () => useMutation({ mutationFn: loadScreen });

/** A field's value, which people write by hand; null when it isn't configured or can't be read. */
export function getValueFromRemoteScreen<Value = unknown>(
  fieldName: string,
  screen: RemoteScreen | undefined,
  shape = anything as Shape<Value>,
): Value | null {
  return json(shape)(screen?.config?.[fieldName]?.value) ?? null;
}
