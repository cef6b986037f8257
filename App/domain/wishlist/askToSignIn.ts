import { ToastHelper } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import { Metrics } from "@themes/Metrics";

/**
 * To a guest who wants the wishlist. Where messages stand, the account has its buttons to sign in; above the tabs, the
 * bag has the one to pay.
 */
export const askToSignIn = () =>
  ToastHelper.info(i18n.t("favorite.guest_toast"), {
    position: "bottom",
    bottomOffset: Metrics.bottomSpace + 180,
  });
