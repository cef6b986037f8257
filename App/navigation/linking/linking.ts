import type { LinkingOptions } from "@react-navigation/native";
import { Platform } from "react-native";
import { pathFromState, stateFromPath } from "./addresses";
import { getInitialURL, subscribe } from "./incomingLinks";
import { getPathMap } from "./pathMap";
import { currentRedirects } from "./redirects";
import { LINKING_PREFIXES, urlToPath } from "./urlToPath";

/** In a browser nobody asks for links: all addresses come in here, so this resolves them as on a phone. */
const stateFromAddress = (address: string) =>
  stateFromPath(urlToPath(new URL(address, location.origin).href, currentRedirects()).navigationPath);

type Linking = LinkingOptions<ReactNavigation.RootParamList>;

export const linking: Linking = {
  prefixes: LINKING_PREFIXES,
  get config() {
    return getPathMap();
  },
  getInitialURL,
  subscribe,
  getStateFromPath: Platform.OS === "web" ? stateFromAddress : stateFromPath,
  getPathFromState: pathFromState as Linking["getPathFromState"],
};
