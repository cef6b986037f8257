import { StackActions } from "@react-navigation/native";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { isWorld, worldInFront } from "@routes/session/isInCreditScreen";
import { AsyncStorageKeys, useAsyncStorageBoolean, useAsyncStorageString } from "@storage";
import { useEffect, useRef } from "react";

/**
 * Nobody finds in the tabs what another customer searched for and looked at. The tab in front stays: a session may end
 * by itself, and whoever stands there goes on.
 */
export function useFormerPlaces() {
  const [isGuest = true] = useAsyncStorageBoolean(AsyncStorageKeys.isGuest);
  const [customerId] = useAsyncStorageString(AsyncStorageKeys.customerId);
  const customer = isGuest ? undefined : customerId;
  /** Whose places the tabs hold. A guest's are nobody's: who signs in keeps them. */
  const holder = useRef(customer);

  useEffect(() => {
    const isOver = holder.current !== undefined && holder.current !== customer;
    if (isOver && !showFirstScreens()) holder.current = undefined;
    if (customer) holder.current = customer;
  }, [customer]);
}

/** In all tabs but the one in front, and below the card. Tells whether something else is open there. */
function showFirstScreens() {
  const root = navigationRef.getRootState();
  if (!root) return false;
  const shop = root.routes.find(({ name }) => name === Routes.Main)?.state;
  const inFront = worldInFront(root) === Routes.Main ? shop?.routes[shop.index ?? 0] : undefined;
  for (const tab of shop?.routes ?? []) {
    const { key: target, index } = tab.state ?? {};
    if (index && tab !== inFront) navigationRef.dispatch({ ...StackActions.popToTop(), target });
  }
  // From the card, Android's back key leads to what the shop has open above its tabs.
  const covered = inFront ? [] : root.routes.slice(0, root.routes.findLastIndex(isWorld));
  for (const route of covered) {
    if (isWorld(route)) continue;
    navigationRef.dispatch({ ...StackActions.pop(), source: route.key, target: root.key });
  }
  return (inFront?.state?.index ?? 0) > 0;
}
