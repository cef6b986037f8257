import { record, type Shaped, tableOf, text } from "@lib/pure/shapes";
import type { RemoteScreen } from "../clients/RemoteConnector";
import { getValueFromRemoteScreen, useGetRemoteScreenWithoutReduxQuery } from "./screenSettings";

/** Category pages of the storefront, by their whole address. */
const redirects = tableOf(record({ categoryId: text }, { title: text }));
export type Redirects = Partial<Shaped<typeof redirects>>;

/** For links, which read the "Redirects" screen from the query cache. */
export const getRedirects = (screen: RemoteScreen | undefined): Redirects =>
  getValueFromRemoteScreen("categories", screen, redirects) ?? {};

export function useRedirectsScreenRemote(screenName = "Redirects") {
  const { data, isLoading } = useGetRemoteScreenWithoutReduxQuery({ screenName });
  return { isLoading, redirects: getRedirects(data) };
}
