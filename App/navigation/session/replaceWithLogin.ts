import { CommonActions } from "@react-navigation/native";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { isForCardHolders } from "@routes/session/cardScreens";

const DELAY = 600;

/**
 * Puts the card sign-in in the place of all card screens, if this root route is still in front by then: "back" can't
 * show one again. Returns the way to cancel.
 */
export function replaceWithLogin(routeKey: string) {
  const timer = setTimeout(() => {
    const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    if (state?.routes[state.index]?.key !== routeKey) return;
    const others = state.routes.filter(({ name }) => !isForCardHolders(name));
    const routes = [...others, { name: Routes.LoginContainer }];
    const reset = CommonActions.reset({ ...state, index: others.length, routes });
    navigationRef.dispatch({ ...reset, target: state.key });
  }, DELAY);
  return () => clearTimeout(timer);
}
