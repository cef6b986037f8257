import { tellFailure } from "@domain/clients/tellFailure";
import { spendTap } from "@platform/secondTap";
import type { NavigationAction } from "@react-navigation/native";
import { navigationRef } from "@routes/RootNavigation";
import { proxy } from "valtio";
import { areScreensHere, loadScreens } from "./screenLoader";

type State = { index?: number; routes: { key?: string }[] };

const leadsAway = (from: State, to: State) =>
  to.index !== from.index ||
  to.routes.length !== from.routes.length ||
  to.routes.some(({ key }, n) => key !== from.routes[n]?.key);

/** A shorter wait needs no sign. */
const UNNOTICED = 200;

/** Whether somebody has tapped and still waits. */
export const tapped = proxy({ isWaiting: false });

let held: NavigationAction | undefined;

/** For a tap that leads nowhere else, such as one on the tab in front. */
export function forgetTap() {
  held = undefined;
  tapped.isWaiting = false;
}

/** The last tap counts. */
async function hold(action: NavigationAction) {
  held = action;
  spendTap(); // it was heard: the second of two quick ones counts for nothing
  const sign = setTimeout(() => {
    tapped.isWaiting = !!held;
  }, UNNOTICED);
  const isHere = await loadScreens().then(
    () => true,
    () => false,
  );
  clearTimeout(sign);
  tapped.isWaiting = false;
  if (held !== action) return;
  if (isHere) navigationRef.dispatch(action);
  else tellFailure();
}

/**
 * For `UNSTABLE_router` of the navigators around home: what leads elsewhere waits for the code of the other screens.
 * The navigation would lose the way back from a screen that it opened without.
 */
// biome-ignore lint/suspicious/noExplicitAny: the library doesn't export the types of its routers
export const afterScreens = (original: any) => ({
  // biome-ignore lint/suspicious/noExplicitAny: as above
  getStateForAction(state: any, action: any, options: any) {
    const next = original.getStateForAction(state, action, options);
    if (!next || areScreensHere() || !leadsAway(state, next)) return next;
    void hold(action);
    return state;
  },
});
