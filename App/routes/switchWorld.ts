import i18n from "@locales/i18n";
import { leaveTrail } from "@platform/leaveTrail";
import { navigationRef, Routes } from "./RootNavigation";
import { isSignedInToCard } from "./session/cardSignIn";

/** A link may have laid one world over the other: neither stays below. */
function switchWorld(routeName: string, backgroundColor: "black" | "white", message: string) {
  const params = { routeName, splashDuration: 1000, backgroundColor, message };
  leaveTrail(); // else a browser's back button would leave the site
  navigationRef.resetRoot({ routes: [{ name: Routes.Splash, params }] });
}

export const showShop = () => switchWorld(Routes.Main, "white", i18n.t("switching.shop"));

export const showStoreCard = () =>
  switchWorld(
    isSignedInToCard() ? Routes.Credit : Routes.LoginContainer,
    "black",
    i18n.t("switching.credit"),
  );
