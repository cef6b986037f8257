import { createCurrencyFormatter } from "@lib/amounts/createCurrencyFormatter";
import { useMemo } from "react";
import { useTranslation } from "react-i18next";

export function useCurrencyFormatter(currency = "MXN") {
  const { language } = useTranslation().i18n;
  return useMemo(() => createCurrencyFormatter(language, currency), [language, currency]);
}
