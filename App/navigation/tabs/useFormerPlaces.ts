import { StackActions } from "@react-navigation/native";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { worldInFront } from "@routes/session/isInCreditScreen";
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

/** In all tabs but the one in front. Tells whether something else is open there. */
function showFirstScreens() {
  const root = navigationRef.getRootState();
  if (!root) return false;
  const shop = root.routes.find(({ name }) => name === Routes.Main)?.state;
  const inFront = worldInFront(root) === Routes.Main ? shop?.routes[shop.index ?? 0] : undefined;
  for (const tab of shop?.routes ?? []) {
    const target = tab.state?.key;
    if (target && tab !== inFront) navigationRef.dispatch({ ...StackActions.popToTop(), target });
  }
  return (inFront?.state?.index ?? 0) > 0;
}
