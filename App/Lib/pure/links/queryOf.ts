/** What stands behind the "?" of an address. Names without a value are left out. */
export const queryOf = (pairs: (readonly [string, unknown])[]) =>
  pairs
    .filter(([, value]) => value != null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
    .join("&");
