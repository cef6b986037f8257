/** Amounts and counts are read as in Mexico: "es" alone gives Spain's "1500,00 MXN" and "25.000". */
export const regionalLocale = (language: string) => (language === "es" ? "es-MX" : language);
