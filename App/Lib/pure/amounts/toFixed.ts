/** Only numbers are written with fixed decimals: anything else comes back as it is. */
export function toFixed<Value>(value: Value, places = 2): Value | string {
  return typeof value === "number" && Number.isFinite(value) ? value.toFixed(places) : value;
}
