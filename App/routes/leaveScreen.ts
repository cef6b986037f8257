import type { NavigationProp } from "@react-navigation/native";
import { goHome } from "./linking/actions";

type Navigation = Pick<
  NavigationProp<ReactNavigation.RootParamList>,
  "canGoBack" | "dispatch" | "goBack" | "isFocused"
>;

/**
 * Closes the screen that asks: goes back or, when a link has opened it alone, home. A screen that has been left
 * closes nothing, so it may ask twice.
 */
export function leaveScreen(navigation: Navigation) {
  if (!navigation.isFocused()) return;
  if (navigation.canGoBack()) navigation.goBack();
  else navigation.dispatch(goHome());
}
