/** An amount as it is typed: commas between the thousands, two decimals at most, nothing that isn't a number. */
export function formatNumber(text: string) {
  const [whole = "", decimals] = text.replace(/[^\d.]/g, "").split(".");
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ",");
  return decimals === undefined ? grouped : `${grouped}.${decimals.slice(0, 2)}`;
}

/** What was typed, with the decimals that it lacks. */
export function fillDecimals(typed: string) {
  if (!typed) return typed;
  const [whole, decimals = ""] = typed.split(".");
  return `${whole}.${decimals.padEnd(2, "0")}`;
}

/** What was typed, to count with. */
export const typedAmount = (typed: string) => Number(typed.replace(/[$,]/g, "") || Number.NaN);
