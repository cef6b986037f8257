import { navigationRef, Routes } from "./RootNavigation";

/** The tab of the shop that is in front, or was when something covered it. */
export function getCurrentTab(fallback: string = Routes.Home) {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const tabs = root?.routes.find(({ name }) => name === Routes.Main)?.state;
  return tabs?.routes[tabs.index ?? -1]?.name ?? fallback;
}
