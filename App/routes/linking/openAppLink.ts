/*
 * Opens links from inside the running app, with the same translation and the same refusal during a
 * payment as links from outside.
 */
import { navigationRef } from "../RootNavigation";
import { stateFromPath } from "./addresses";
import { follow, toAppLink } from "./incomingLinks";
import { actionFromState } from "./linking";
import { getPathMap } from "./pathMap";

export function openLink(link: string) {
  const state = stateFromPath(link.replace(/^[\w.]+:\/*/, ""));
  const action = state && actionFromState(state, getPathMap());
  if (action) navigationRef.dispatch(action);
}

/** Takes a link as a phone's system would hand it over. */
export async function openAppLink(url: string) {
  const link = await toAppLink(url);
  if (link) follow(link, openLink);
}
