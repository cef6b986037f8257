const brands = [
  ["Visa", /^4/],
  ["Master Card", /^(5[1-5]\d{14}|2(22[1-9]\d{12}|2[3-9]\d{13}|[3-6]\d{14}|7[01]\d{13}|720\d{12}))$/],
  ["Amex", /^3[47]/],
  ["Discover", /^(6011|622(12[6-9]|1[3-9]\d|[2-8]\d{2}|9[01]\d|92[0-5]|64[4-9])|65)/],
  ["Diners", /^36/],
  ["Diners - Carte Blanche", /^30[0-5]/],
  ["JCB", /^35(2[89]|[3-8]\d)/],
] as const;

export type CardBrand = (typeof brands)[number][0];

/** The brand tells itself by the first digits; one brand only by the whole number. */
export function GetCardType(number: string): CardBrand | "" {
  return brands.find(([, digits]) => digits.test(number))?.[0] ?? "";
}
