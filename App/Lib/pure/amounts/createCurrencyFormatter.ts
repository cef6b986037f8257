/** Costly to make: keep it and use it for many amounts. */
export const createCurrencyFormatter = (locale: string, currency: string) =>
  new Intl.NumberFormat(locale, { style: "currency", currency });
