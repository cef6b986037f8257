/*
 * Opens WhatsApp chats and phone calls, to a given number or to one of the shop's hotlines. The
 * hooks for the hotlines look up their number by its translation key and pass it on; each returns
 * a function that opens the chat or the call when it is called.
 */
import { getCallByPhoneNumber, openPhoneNumber } from "@lib/links/phone";
import { useTranslation } from "react-i18next";

export type WhatsappChatOptions = {
  phoneNumber: string;
  message?: string;
  /** A text of the translations, in place of `message`. */
  messageTranslationKey?: string;
};

type MessageOptions = Partial<WhatsappChatOptions>;

/** The shop's numbers are texts of the translations: the content server changes them without a release. */
function useOpenWhatsappOf(numberKey: string, options: MessageOptions = {}) {
  const { t } = useTranslation();
  // The spread comes first: after it, an undefined phoneNumber in the options would wipe out the
  // translated one.
  return useOpenWhatsappByPhoneNumber({ ...options, phoneNumber: options.phoneNumber ?? t(numberKey) });
}

export function useOpenWhatsappByPhoneNumber(options: WhatsappChatOptions) {
  const { phoneNumber, message, messageTranslationKey } = options;
  const { t } = useTranslation();
  // The key wins over a message given beside it; with neither, the chat opens without a text.
  const text = messageTranslationKey ? t(messageTranslationKey) : message;
  // The result is handed back, so that a caller can wait for the chat to open.
  return () => getCallByPhoneNumber(phoneNumber, text);
}

export const useOpenPhoneNumber = (phoneNumber: string) => () => openPhoneNumber(phoneNumber);

export const useOpenHotlineWhatsapp = (options?: MessageOptions) =>
  useOpenWhatsappOf("hotlinePhoneNumber", options);

export const useOpenHotlineProtectionWhatsapp = (options?: MessageOptions) =>
  useOpenWhatsappOf("hotlineProtectionPhoneNumber", options);

export function useOpenHotlinePhone() {
  const { t } = useTranslation();
  return useOpenPhoneNumber(t("hotlinePhoneNumber"));
}

export const useMainMenuWhatsapp = () => useOpenWhatsappOf("mainMenuPhoneNumber");
export const useECommenceS1Whatsapp = () => useOpenWhatsappOf("eCommenceS1PhoneNumber");
export const useInboxS1CreditWhatsapp = () => useOpenWhatsappOf("inboxS1CreditPhoneNumber");
