import type { NavigationAction, NavigationProp, ParamListBase } from "@react-navigation/native";
import { goHome } from "./linking/actions";

type Navigation = Pick<NavigationProp<ParamListBase>, "canGoBack" | "goBack" | "isFocused"> & {
  dispatch(action: NavigationAction): void;
};

/**
 * Closes the screen that asks: goes back or, when a link has opened it alone, home. A screen that has been left
 * closes nothing, so it may ask twice.
 */
export function leaveScreen(navigation: Navigation) {
  if (!navigation.isFocused()) return;
  if (navigation.canGoBack()) navigation.goBack();
  else navigation.dispatch(goHome());
}
