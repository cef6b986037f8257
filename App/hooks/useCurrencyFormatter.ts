/*
 * Gives a component a currency formatter for the language in use and builds a new one only when
 * language or currency changes.
 */
import { createCurrencyFormatter } from "@lib/pure/amounts/createCurrencyFormatter";
import { regionalLocale } from "@locales/regionalLocale";
import { useMemo } from "react";
import { useTranslation } from "react-i18next";

export function useCurrencyFormatter(currency = "MXN") {
  const { language } = useTranslation().i18n;
  return useMemo(() => createCurrencyFormatter(regionalLocale(language), currency), [language, currency]);
}
