import { getActionFromState } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { Platform } from "react-native";
import { navigationRef } from "../RootNavigation";
import { stateFromPath } from "./addresses";
import { follow, followPushes, toAppLink } from "./incomingLinks";
import { getPathMap } from "./pathMap";
import { arrivingRedirects } from "./redirects";
import { isCategoryPage } from "./urlToPath";

const isBrowser = Platform.OS === "web";

function openLink(link: string) {
  const state = stateFromPath(link.replace(/^[\w.]+:\/*/, ""));
  const action = state && getActionFromState(state, getPathMap());
  if (action) navigationRef.dispatch(action);
}

/** Takes a link as a phone's system would hand it over. */
export async function openAppLink(url: string) {
  const link = await toAppLink(url);
  if (link) follow(link, openLink);
}

/**
 * Does in a browser what the navigation does with links on phones alone: follows those of messages, and waits
 * before the first until it can be resolved. Tells whether the navigation can start.
 */
export function useBrowserLinks() {
  const [canStart, setCanStart] = useState(() => !isBrowser || !isCategoryPage(location.href));
  useEffect(() => {
    if (!isBrowser) return;
    arrivingRedirects().then(() => setCanStart(true));
    return followPushes((link) => follow(link, openLink));
  }, []);
  return canStart;
}
