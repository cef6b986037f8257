const AS_WRITTEN = -1;

/**
 * An amount as shoppers read it: $1,234.50. Texts may hold "," between the thousands. With -1 places the
 * decimals stay as written, below that they are dropped.
 */
export function formatCurrency(
  amount: number | string | null | undefined,
  symbol = "$",
  places = 2,
): string | undefined {
  if (amount === "" || (amount === "-" && places === AS_WRITTEN)) return undefined;

  const text = String(amount).trim();
  const [whole = "", written] = text.split(".");
  let magnitude = Math.abs(Number(whole.replaceAll(",", ""))) || 0;
  let fraction = written ?? "0";
  const negative = whole.startsWith("-") && (magnitude !== 0 || /[1-9]/.test(fraction));

  if (places >= 0) {
    // Behind a 1, so that a carry shows as a 2 and leading zeros stay.
    const rounded = Number.parseFloat(`1.${fraction}`).toFixed(places);
    if (rounded.startsWith("2")) magnitude += 1;
    fraction = rounded.slice(2);
  }

  const thousands = String(magnitude).replace(/\B(?=(\d{3})+$)/g, ",");
  const hasDecimals = places > 0 || (places === AS_WRITTEN && written !== undefined);
  return `${negative ? "-" : ""}${symbol}${thousands}${hasDecimals ? `.${fraction}` : ""}`;
}

export function formatPriceRangeCurrency(
  low: number | string,
  high: number | string,
  symbol?: string,
  places?: number,
) {
  const ends = [low, high].map((amount) => formatCurrency(amount, symbol, places));
  return ends.filter(Boolean).join(" - ");
}
