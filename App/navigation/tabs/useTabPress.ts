import { ToastHelper } from "@components/DesignSystem/Toast/ToastHelper";
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { AsyncStorageKeys, getAsyncStorageItemBoolean } from "@storage";
import { useTranslation } from "react-i18next";
import { navigationRef, Routes } from "../RootNavigation";
import { isSignedInToCard } from "../session/cardSignIn";
import { useSessionActivityEmitter } from "../session/SessionActivityContext";

const isGuest = () => getAsyncStorageItemBoolean(AsyncStorageKeys.isGuest);

/** What a press on a tab's button does; two of them lead to the other world. */
export function useTabPress({ state, navigation }: BottomTabBarProps) {
  const { t } = useTranslation();
  const session = useSessionActivityEmitter();

  /** A link may have laid one world over the other: neither stays below. */
  const switchWorld = (routeName: string, backgroundColor: "black" | "white", message: string) => {
    const params = { routeName, splashDuration: 1000, backgroundColor, message };
    navigationRef.resetRoot({ routes: [{ name: Routes.Splash, params }] });
  };

  return (tab: string) => {
    const target = state.routes.find(({ name }) => name === tab)?.key;
    if (navigation.emit({ type: "tabPress", target, canPreventDefault: true }).defaultPrevented) return;

    switch (tab) {
      case Routes.CreditNavigation:
        return switchWorld(
          isSignedInToCard() ? Routes.Credit : Routes.LoginContainer,
          "black",
          t("switching.credit"),
        );
      case Routes.MainNavigation:
        session.emit("stopTimer");
        return switchWorld(Routes.Main, "white", t("switching.shop"));
      case Routes.FavoritesNavigation:
        if (isGuest()) return ToastHelper.info(t("favorite.guest_toast"));
    }
    navigation.navigate(tab);
  };
}
