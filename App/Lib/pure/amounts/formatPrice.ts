const formatters = new Map<string, Intl.NumberFormat>();

/** An amount by the locale's own rules, with two decimals. A text is taken as formatted already. */
export function formatPrice(amount?: number, currency?: string, locale?: string): string;
export function formatPrice(
  amount: number | string | null | undefined,
  currency?: string,
  locale?: string,
): string | undefined;
export function formatPrice(amount: number | string | null = 0, currency = "USD", locale = "en-US") {
  if (amount === null) return undefined;
  return typeof amount === "string" ? amount : formatterFor(currency, locale).format(amount);
}

/** Making one takes far longer than using it, and lists use it for every row. */
function formatterFor(currency: string, locale: string) {
  const key = `${locale} ${currency}`;
  const known = formatters.get(key);
  if (known) return known;
  const formatter = new Intl.NumberFormat(locale, {
    style: "currency",
    currency,
    minimumFractionDigits: 2,
    maximumFractionDigits: 2,
  });
  formatters.set(key, formatter);
  return formatter;
}
