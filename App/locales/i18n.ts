import i18n, { type TOptions } from "i18next";
import { initReactI18next } from "react-i18next";
import { languageDetector } from "./languageDetector";
import { ownTexts } from "./ownTexts";
import { regionalLocale } from "./regionalLocale";

/**
 * Both languages have texts for one and for any other count. The platform's rules don't fit: Spanish
 * has a third form from a million on, and phones have no plural rules at all.
 */
const pluralForms = {
  type: "i18nFormat" as const,
  addLookupKeys(keys: string[], key: string, _language: string, _namespace: string, { count }: TOptions) {
    if (typeof count === "number") keys.push(`${key}_${count === 1 ? "one" : "other"}`);
  },
};

i18n
  .use(languageDetector)
  .use(pluralForms)
  .use(initReactI18next)
  .init({
    resources: { es: { translation: ownTexts.es }, en: { translation: ownTexts.en } },
    fallbackLng: "en",
    ns: "translation",
    keySeparator: false,
    nsSeparator: false,
    interpolation: { escapeValue: false },
    // Phones can't draw HTML elements.
    react: { useSuspense: false, transSupportBasicHtmlNodes: false },
  });

const { formatter } = i18n.services;
formatter?.add("number", (value, language = "es") =>
  new Intl.NumberFormat(regionalLocale(language)).format(value),
);
formatter?.add("currency", (value, language = "es", { currency }) =>
  new Intl.NumberFormat(regionalLocale(language), { style: "currency", currency }).format(value),
);

export default i18n;
