import { CommonActions, type NavigationAction } from "@react-navigation/native";
import { type Places, wayTo } from "./places";
import type { ScreenParams } from "./screenParams";

type Navigation = { dispatch(action: NavigationAction): void };
type InOneTab = {
  [Name in keyof Places]: "root" extends Places[Name]["in"][number] ? never : Name;
}[keyof Places];
type Given<Params> = undefined extends Params ? [params?: Params] : [params: Params];

/** Opens a screen that belongs to one tab, from wherever: its tab comes to the front, with its first screen below. */
export function openScreen<Name extends InOneTab>(
  navigation: Navigation,
  name: Name,
  ...[params]: Given<ScreenParams[Name]>
) {
  const [world = "", tab, screen] = wayTo(name);
  navigation.dispatch(
    CommonActions.navigate(world, { screen: tab, params: { screen, params, initial: false } }),
  );
}
