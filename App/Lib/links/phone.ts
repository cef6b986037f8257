import { ToastHelper } from "@components/DesignSystem/Toast/ToastHelper";
import { settings } from "@config/settings";
import { Linking } from "react-native";

/** Opens a chat with the number, with the message already written. */
export function getCallByPhoneNumber(phoneNumber: string, message?: string) {
  const text = message ? `?text=${encodeURIComponent(message)}` : "";
  return open(`${settings.whatsappChat}${phoneNumber.replace(/\D/g, "")}${text}`);
}

export const openPhoneNumber = (phoneNumber: string) => open(`tel:${phoneNumber}`);

async function open(url: string) {
  try {
    await Linking.openURL(url);
  } catch (error) {
    ToastHelper.error(typeof error === "string" ? error : "Don't know how to open this URL");
  }
}
