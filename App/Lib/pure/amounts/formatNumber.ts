const DECIMAL_COMMA = /,(?=\d{0,2}$)/;

/**
 * An amount as it is typed: commas between the thousands, two decimals at most, nothing that isn't a number.
 * Some keyboards have a comma and no point. It stays as typed, since a third digit makes "12,05" twelve thousand.
 */
export function formatNumber(text: string, former = "") {
  const typed = text.replace(isShortened(text, former) ? /[^\d.]/g : /[^\d.,]/g, "");
  // The first sign with at most two digits behind it; behind a point more than two may be typed.
  const sign = /[.,](?=\D*(?:\d\D*){0,2}$)/.exec(typed) ?? /\./.exec(typed);
  const whole = typed.slice(0, sign?.index).replace(/\D/g, "");
  if (whole.length > 9) return former;

  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ",");
  if (!sign) return grouped;
  const [decimals = ""] = typed.slice(sign.index + 1).split(/\D/);
  return `${grouped}${sign[0]}${decimals.slice(0, 2)}`;
}

/** Digits were taken away from "1,234": "1,23" is no decimal comma then. */
function isShortened(text: string, former: string) {
  const left = text.replace(/\D/g, "");
  const before = former.replace(/\D/g, "");
  const isPartOfIt = new RegExp([...left].join(".*"));
  return left.length < before.length && isPartOfIt.test(before) && !DECIMAL_COMMA.test(former);
}

/** What was typed, with the decimals that it lacks. */
export function fillDecimals(typed: string) {
  if (!typed) return typed;
  const [whole, decimals = ""] = typed.replace(DECIMAL_COMMA, ".").split(".");
  return `${whole}.${decimals.padEnd(2, "0")}`;
}

/** What was typed, to count with. */
export const typedAmount = (typed: string) =>
  Number(typed.replace(DECIMAL_COMMA, ".").replace(/[$,]/g, "") || Number.NaN);
