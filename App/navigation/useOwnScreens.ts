import { useSignedInCustomer } from "@domain/clients/asker";
import { generateUUID } from "@lib/pure/generateUUID";
import type { NavigationState } from "@react-navigation/native";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { closeWayBack } from "@storage/wayBack";
import { useEffect, useLayoutEffect, useRef } from "react";

type Route = { key: string; name: string; params?: object; state?: State };
type State = {
  type?: string;
  index?: number;
  routes: Route[];
  routeNames?: string[];
  history?: { key: string }[];
};

/** Where one signs in and out: nothing there is anybody's. */
const DOORS: readonly string[] = [Routes.Account, Routes.LoginContainer];

/**
 * Screens belong to a person. When a customer has left, all of them start anew but the one in front: their session may
 * have ended by itself, and they go on there. Nobody else comes back to it.
 */
export function useOwnScreens() {
  const customer = useSignedInCustomer();
  const present = useRef(customer);
  /** The screen that was in front, and whose it is. */
  const left = useRef<{ key: string; owner: string; isOver: boolean }>(undefined);

  // Before the screens themselves hear of it: some lead to the sign-in then.
  useLayoutEffect(() => {
    const owner = present.current;
    present.current = customer;
    const front = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
    if (owner && owner !== customer && front) {
      change(frontAlone);
      if (!DOORS.includes(front.name)) left.current = { key: front.key, owner, isOver: false };
    }
    if (!customer || !left.current) return;
    if (left.current.owner !== customer) forget(left.current.key);
    left.current = undefined;
  }, [customer]);

  useEffect(
    () =>
      navigationRef.addListener("state", () => {
        const state = navigationRef.getRootState() as State | undefined;
        if (!left.current || !state) return;
        const { key, isOver } = left.current;
        if (!isOnTheWay(key, state)) left.current.isOver = true;
        else if (isOver) {
          left.current = undefined;
          forget(key);
        }
      }),
    [],
  );
}

function forget(key: string) {
  closeWayBack();
  change((state) => without(key, state));
}

/** With a new key the browser's history takes it for another place, and doesn't go back in it. */
function change(to: (state: State) => State) {
  const state = navigationRef.getRootState() as State | undefined;
  if (state) navigationRef.resetRoot({ ...to(state), key: generateUUID() } as NavigationState);
}

/** Whether one stands on that screen or has gone on from there. The bag has no tab of its own: it opens above all. */
function isOnTheWay(key: string, { type, index = 0, routes, history = [] }: State): boolean {
  const front = routes[index];
  const below = type !== "tab" ? routes.slice(0, index) : [];
  const former = front?.name === Routes.BagNavigation ? history.at(-2)?.key : undefined;
  return [...below, front, routes.find((tab) => tab.key === former)].some(
    (route) => route?.key === key || (route?.state && isOnTheWay(key, route.state)),
  );
}

const fresh = (name: string): Route => ({ name, key: generateUUID() });

/** What is in front, and below it the first screen of each stack, as if just opened. */
function frontAlone(state: State): State {
  const { type, index = 0, routes, routeNames: [first = ""] = [] } = state;
  const [lowest, front] = [routes[0], routes[index]] as [Route, Route];
  const kept = front.state ? { ...withoutWish(front), state: frontAlone(front.state) } : front;
  if (type === "tab") return tabsWith(kept, state);
  if (!index) return { ...state, routes: [kept] };
  const { state: tabs } = lowest;
  const below =
    tabs?.type === "tab" ? { ...withoutWish(lowest), state: tabsWith(undefined, tabs) } : fresh(first);
  return { ...state, index: 1, routes: [below, kept] };
}

/** What a navigator was last asked to open: its tabs would open it again. */
const withoutWish = ({ name, key }: Route): Route => ({ name, key });

/** From any tab, the way back leads to the first one. */
function tabsWith(front: Route | undefined, state: State): State {
  const { index = 0, routes } = state;
  const tabs = routes.map(({ name }, place) => (place === index && front) || fresh(name));
  const way = [...new Set([tabs[0], tabs[index]])] as Route[];
  const history = way.map((tab) => ({ type: "route", key: tab.key }));
  return { ...state, routes: tabs, history };
}

function without(key: string, state: State): State {
  const { index = 0, routes, routeNames: [first = ""] = [] } = state;
  const others = routes
    .filter((route) => route.key !== key)
    .map((route) => (route.state ? { ...route, state: without(key, route.state) } : route));
  const left = others.length ? others : [fresh(first)];
  return { ...state, index: Math.min(index, left.length - 1), routes: left };
}
