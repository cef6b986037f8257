import i18n from "@locales/i18n";
import { Linking } from "react-native";
import { ToastHelper } from "../ToastHelper";

/** Opens it outside the app. Tells the shopper when the system can't, and never rejects. */
export async function openUrl(url: string) {
  try {
    await Linking.openURL(url);
  } catch {
    ToastHelper.error(i18n.t("message.unableToOpenURL"));
  }
}
