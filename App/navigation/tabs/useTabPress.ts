/*
 * Turns a press into a tabPress event first and a change of screen second, so that listeners can
 * log, count or cancel it.
 */
import { signedInCustomer } from "@domain/clients/asker";
import { askToSignIn } from "@domain/wishlist/askToSignIn";
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { Routes } from "@routes/RootNavigation";
import { useSessionActivityEmitter } from "@routes/session/SessionActivityContext";
import { showShop, showStoreCard } from "@routes/switchWorld";

/** What a press on a tab's button does; two of them lead to the other world. */
export function useTabPress({ state, navigation }: BottomTabBarProps) {
  const session = useSessionActivityEmitter();

  return (tab: string) => {
    // The key limits the event to the listeners of the pressed tab.
    const target = state.routes.find(({ name }) => name === tab)?.key;
    if (navigation.emit({ type: "tabPress", target, canPreventDefault: true }).defaultPrevented) return;

    switch (tab) {
      case Routes.CreditNavigation:
        return showStoreCard();
      case Routes.MainNavigation:
        session.emit("stopTimer");
        return showShop();
      case Routes.FavoritesNavigation:
        // A guest is asked to sign in and stays where he is; for a customer the switch ends here
        // and the tab opens as usual.
        if (!signedInCustomer()) return askToSignIn();
    }
    navigation.navigate(tab);
  };
}
