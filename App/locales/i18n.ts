import i18n, { type TOptions } from "i18next";
import { initReactI18next } from "react-i18next";
import { languageDetector } from "./languageDetector";
import { localTranslations } from "./localTranslations";
import { regionalLocale } from "./regionalLocale";

const lookup = {
  type: "i18nFormat" as const,
  /** The content server's text, or the app's own in the same language: those load with the first that is missing. */
  getResource(language: string, namespace: string, key: string): string | undefined {
    const delivered = i18n.getResource(language, namespace, key);
    if (delivered !== undefined) return delivered;
    const { [language]: own = {} }: Record<string, Record<string, string>> = localTranslations.resources;
    return Object.hasOwn(own, key) ? own[key] : undefined;
  },
  /**
   * Both languages have texts for one and for any other count. The platform's rules don't fit: Spanish
   * has a third form from a million on, and phones have no plural rules at all.
   */
  addLookupKeys(keys: string[], key: string, _language: string, _namespace: string, { count }: TOptions) {
    if (typeof count === "number") keys.push(`${key}_${count === 1 ? "one" : "other"}`);
  },
};

i18n
  .use(languageDetector)
  .use(lookup)
  .use(initReactI18next)
  .init({
    resources: {},
    fallbackLng: "en",
    ns: "translation",
    keySeparator: false,
    nsSeparator: false,
    interpolation: { escapeValue: false },
    // Phones can't draw HTML elements. Texts may come while screens are there.
    react: { useSuspense: false, transSupportBasicHtmlNodes: false, bindI18nStore: "added" },
  });

const { formatter } = i18n.services;
formatter?.add("number", (value, language = "es") =>
  new Intl.NumberFormat(regionalLocale(language)).format(value),
);
formatter?.add("currency", (value, language = "es", { currency }) =>
  new Intl.NumberFormat(regionalLocale(language), { style: "currency", currency }).format(value),
);

export default i18n;
