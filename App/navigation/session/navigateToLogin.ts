import { StackActions } from "@react-navigation/native";
import { navigationRef, Routes } from "../RootNavigation";

const DELAY = 600;

/** Opens the card sign-in and leaves no card screen below it, so that "back" can't show one again. */
export function navigateToLogin() {
  setTimeout(() => {
    if (navigationRef.isReady()) navigationRef.resetRoot({ routes: [{ name: Routes.LoginContainer }] });
  }, DELAY);
}

/** Puts the card sign-in in the place of a root route, if that is still in front. Returns the way to cancel. */
export function replaceWithLogin(routeKey: string) {
  const timer = setTimeout(() => {
    const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    if (state?.routes[state.index]?.key !== routeKey) return;
    navigationRef.dispatch({ ...StackActions.replace(Routes.LoginContainer), target: state.key });
  }, DELAY);
  return () => clearTimeout(timer);
}
