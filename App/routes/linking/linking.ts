import {
  CommonActions,
  findFocusedRoute,
  getActionFromState,
  type LinkingOptions,
} from "@react-navigation/native";
import { Platform } from "react-native";
import { navigationRef } from "../RootNavigation";
import { pathFromState, stateFromPath } from "./addresses";
import { getInitialURL, subscribe } from "./incomingLinks";
import { getPathMap } from "./pathMap";
import { currentRedirects } from "./redirects";
import { LINKING_PREFIXES, urlToPath } from "./urlToPath";

/** In a browser nobody asks for links: all addresses come in here, so this resolves them as on a phone. */
const stateFromAddress = (address: string) =>
  stateFromPath(urlToPath(new URL(address, location.origin).href, currentRedirects()).navigationPath);

/**
 * While the app runs, a link opens its screen above what the reader has in front, and "back" leads there, also when the
 * screen is below already. Only one that belongs to one tab takes them to that tab.
 */
export const actionFromState: typeof getActionFromState = (state, options) => {
  const route = findFocusedRoute(state);
  return route && navigationRef.getRootState()?.routeNames.includes(route.name)
    ? { ...CommonActions.navigate(route.name, route.params, { pop: false }), target: undefined } // else the root takes it
    : getActionFromState(state, options);
};

type Linking = LinkingOptions<ReactNavigation.RootParamList>;

export const linking: Linking = {
  prefixes: LINKING_PREFIXES,
  get config() {
    return getPathMap();
  },
  getInitialURL,
  subscribe,
  getStateFromPath: Platform.OS === "web" ? stateFromAddress : stateFromPath,
  getActionFromState: actionFromState,
  getPathFromState: pathFromState as Linking["getPathFromState"],
};
