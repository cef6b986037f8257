import { getRemoteConfig } from "@config/remoteConfig";
import { StackActions } from "@react-navigation/native";
import { Routes } from "../names";
import { placeOf, screensWith, wayTo } from "../places";
import { isForCardHolders } from "../session/cardScreens";
import { isSignedInToCard } from "../session/cardSignIn";
import { isUpdateKnown } from "../update/useNeedUpdate";

/** The names on the way to a screen: it alone when it covers the tabs, else its world, its tab and the screen. */
export type Way = readonly string[];

const HOME = wayTo("Home");

const ways = new Map<string, Way>([
  // These lead elsewhere than their own screen stands, or have none.
  [Routes.Shop, wayTo("CategoryList")],
  [Routes.Checkout, wayTo("WebCheckout")],
  [Routes.Notifications, [Routes.Credit, Routes.CreditMoreNavigation, Routes.Notifications]],
  [Routes.Credit, [Routes.Credit]],
  ...screensWith("byAction", "forDevelopers").map((name) => [name, wayTo(name)] as const),
]);

/** Where the action named after a route leads: home, when there is no such screen or it can't be opened alone. */
export function wayOfAction(action = ""): Way {
  const way = ways.get(action);
  if (!way) return HOME;
  if (placeOf(action)?.forDevelopers && !getRemoteConfig().SHOW_DEVELOPER_MENU) return HOME;
  if (action === Routes.UpdateNotification && !isUpdateKnown()) return HOME; // one found later shows by itself
  if (isForCardHolders(way[0]) && !isSignedInToCard()) return [Routes.LoginContainer];
  return way;
}

/** The action that leads to exactly this screen. */
export const actionTo = (way: Way) => [...ways].find(([, known]) => known.join() === way.join())?.[0];

/** Goes back to the screen or, when it isn't below, puts it where the asking screen is. */
export function moveTo([world = Routes.Main, tab, screen]: Way) {
  // The tab's first screen lies below, so that there is a way back.
  const params = tab ? { screen: tab, params: { screen, initial: false } } : undefined;
  return StackActions.popTo(world, params);
}

export const goHome = () => moveTo(HOME);
