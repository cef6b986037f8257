import { useUserInfo } from "@domain/session";
import type { NavigationState } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import { isForCardHolders, isPaying, isTimedScreen } from "@routes/session/cardScreens";
import { isSignedInToCard } from "@routes/session/cardSignIn";
import { AsyncStorageKeys, useAsyncStorageBoolean } from "@storage";
import { useEffect, useState } from "react";
import { replaceWithLogin } from "./navigateToLogin";

/** By its argument the compiler knows that each place is judged anew. */
const enter = (place?: string) => ({ place, isLate: !isSignedInToCard() });

/** Leads to the card sign-in whoever reaches a card screen without it; true while that screen must not be seen. */
export function useCardSignInGuard(state: NavigationState | undefined) {
  const [isGuest] = useAsyncStorageBoolean(AsyncStorageKeys.isGuest);
  const [hasSignedIn] = useAsyncStorageBoolean(AsyncStorageKeys.creditLoggedIn);
  const { isLoading } = useUserInfo();
  const route = state?.routes[state.index];
  const routeKey = route?.key;

  // Judged when a root route comes to the front or a payment is left, which nothing may interrupt. Elsewhere inside the
  // card section it is the session that ends.
  const isInPayment = isPaying(state);
  const place = isInPayment ? `payment in ${routeKey}` : routeKey;
  const [entry, setEntry] = useState({ place, isLate: false });
  if (entry.place !== place) setEntry(enter(place));

  const isInSection = route?.name === Routes.Credit;
  const mustSignIn =
    (isInSection && (entry.isLate || (!hasSignedIn && isTimedScreen(state)))) ||
    (isGuest && isForCardHolders(route?.name) && !isInPayment);
  const isDue = mustSignIn && !isLoading;

  useEffect(() => (isDue && routeKey ? replaceWithLogin(routeKey) : undefined), [isDue, routeKey]);

  return mustSignIn;
}
