import type { NavigationState, PartialState } from "@react-navigation/native";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { AsyncStorageKeys, useAsyncStorageBoolean, useAsyncStorageString } from "@storage";
import { closeWayBack } from "@storage/wayBack";
import { useEffect, useRef } from "react";

type Route = { key?: string; name: string; params?: object; state?: State };
type State = { type?: string; index?: number; routes: Route[]; routeNames?: string[] };

/** Where one signs in and out: nothing there is anybody's. */
const DOORS: readonly string[] = [Routes.Account, Routes.LoginContainer];

/**
 * Screens belong to a person. When a customer has left, all of them start anew but the one in front: their session may
 * have ended by itself, and they go on there once they have signed in again. Nobody else comes back to it.
 */
export function useOwnScreens() {
  const [isGuest = true] = useAsyncStorageBoolean(AsyncStorageKeys.isGuest);
  const [customerId] = useAsyncStorageString(AsyncStorageKeys.customerId);
  const customer = isGuest ? undefined : customerId;
  const present = useRef(customer);
  /** The screen that was in front, and whose it is. */
  const left = useRef<{ key: string; owner: string; isCovered: boolean }>(undefined);

  useEffect(() => {
    const owner = present.current;
    present.current = customer;
    const front = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
    if (owner && owner !== customer && front) {
      keepScreens((_, isInFront) => isInFront);
      if (!DOORS.includes(front.name)) left.current = { key: front.key, owner, isCovered: false };
    }
    if (!customer || !left.current) return;
    if (left.current.owner !== customer) forget(left.current);
    left.current = undefined;
  }, [customer]);

  useEffect(
    () =>
      navigationRef.addListener("state", () => {
        if (!left.current) return;
        if (navigationRef.getCurrentRoute()?.key !== left.current.key) left.current.isCovered = true;
        else if (left.current.isCovered) {
          forget(left.current);
          left.current = undefined;
        }
      }),
    [],
  );
}

function forget({ key }: { key: string }) {
  closeWayBack();
  keepScreens((route) => route.key !== key);
}

type IsKept = (route: Route, isInFront: boolean) => boolean;

function keepScreens(isKept: IsKept) {
  const state = navigationRef.getRootState();
  if (state) navigationRef.resetRoot(keptOf(state, isKept) as PartialState<NavigationState>);
}

/** What isn't kept makes room for the first screen of its stack, as if that had just been opened. */
function keptOf({ type, index = 0, routes, routeNames: [first] = [] }: State, isKept: IsKept): State {
  const kept = routes.filter((route, place) => isKept(route, place === index));
  const hasFirst = type === "tab" || kept.length === routes.length || kept[0]?.name === first;
  return {
    index: Math.max(0, kept.indexOf(routes[index] as Route)),
    routes: [
      ...(first && !hasFirst ? [{ name: first }] : []),
      ...kept.map(({ params, state, ...route }) =>
        state ? { ...route, state: keptOf(state, isKept) } : { ...route, params },
      ),
    ],
  };
}
