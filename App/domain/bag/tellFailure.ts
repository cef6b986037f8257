import { ToastHelper } from "@components/DesignSystem/Toast/ToastHelper";
import i18n from "@locales/i18n";
import { onlineManager } from "@tanstack/react-query";

/** The bag shows again what it was: without a word the shopper would think that the tap had missed. */
export const tellFailure = () =>
  ToastHelper.error(i18n.t(onlineManager.isOnline() ? "something_went_wrong" : "Network request failed"));
