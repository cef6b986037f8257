import type { NavigationState } from "@react-navigation/native";
import { Routes } from "../RootNavigation";

const WORLDS: readonly string[] = [Routes.Main, Routes.Credit, Routes.LoginContainer, Routes.Splash];

export const isWorld = ({ name }: { name: string }) => WORLDS.includes(name);

/** The worlds take turns in the root stack, and a link may lay one over the other: the upper one counts. */
export const worldInFront = (state: NavigationState) => state.routes.findLast(isWorld)?.name;

/** Whether the user is in the store-card section or at its sign-in, also behind screens that cover the tabs. */
export function isInCreditScreen(state: NavigationState) {
  const world = worldInFront(state);
  return world === Routes.Credit || world === Routes.LoginContainer;
}
