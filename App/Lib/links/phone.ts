import { settings } from "@config/settings";
import { ToastHelper } from "../ToastHelper";
import { openOnce } from "./openOnce";

/** Opens a chat with the number, with the message already written. */
export function getCallByPhoneNumber(phoneNumber: string, message?: string) {
  const text = message ? `?text=${encodeURIComponent(message)}` : "";
  return open(phoneNumber, `${settings.whatsappChat}${phoneNumber.replace(/\D/g, "")}${text}`);
}

export const openPhoneNumber = (phoneNumber: string) => open(phoneNumber, `tel:${phoneNumber}`);

async function open(phoneNumber: string, url: string) {
  try {
    // The translations lack this number, and gave its key.
    if (/[a-z]/i.test(phoneNumber)) throw new Error(`Not a number: ${phoneNumber}`);
    await openOnce(url);
  } catch (error) {
    ToastHelper.error(typeof error === "string" ? error : "Don't know how to open this URL");
  }
}
