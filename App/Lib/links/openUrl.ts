import i18n from "@locales/i18n";
import { ToastHelper } from "../ToastHelper";
import { openOnce } from "./openOnce";

/** Opens it outside the app. Tells the shopper when the system can't, and never rejects. */
export async function openUrl(url: string) {
  try {
    await openOnce(url);
  } catch {
    ToastHelper.error(i18n.t("message.unableToOpenURL"));
  }
}
