import type { RemoteScreen } from "../clients/RemoteConnector";
import { getValueFromRemoteScreen, useGetRemoteScreenWithoutReduxQuery } from "./remoteScreens";

/** Category pages of the storefront, by their whole address. */
export type Redirects = Record<string, { categoryId: string; level: number; title: string } | undefined>;

/** For links, which read the "Redirects" screen from the query cache. */
export const getRedirects = (screen: RemoteScreen | undefined) =>
  getValueFromRemoteScreen<Redirects>("categories", screen) ?? {};

export function useRedirectsScreenRemote(screenName = "Redirects") {
  const { data, isLoading } = useGetRemoteScreenWithoutReduxQuery({ screenName });
  return { isLoading, redirects: getRedirects(data) };
}
