import { useSignedInCustomer } from "@domain/clients/asker";
import { type NavigationAction, StackActions, useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { Routes } from "../RootNavigation";

/** Leads to the account screen with its sign-in open. */
export const openSignIn = () =>
  StackActions.popTo(Routes.Main, {
    screen: Routes.AccountNavigation,
    params: { screen: Routes.Account, params: { showLoginModal: true } },
  });

/** True for a guest, whom it leads to the sign-in in the screen's place. */
export function useSignInFirst(navigation: { dispatch(action: NavigationAction): void }) {
  const isGuest = !useSignedInCustomer();
  const isFocused = useIsFocused(); // a session that ends takes nobody away from a screen above
  useEffect(() => {
    if (isGuest && isFocused) navigation.dispatch(openSignIn());
  }, [navigation, isGuest, isFocused]);
  return isGuest;
}
