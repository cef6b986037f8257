/** Codes of the country, of mobile phones and of long distance stand before a number that begins with neither 0 nor 1. */
const WITH_CODE = /^(?:\+?521?|01|04[45])([2-9]\d{9})$/;
const MAY_BE_CODE = /^(\+|52|0|1)/;

/**
 * A Mexican phone number as the forms show it and the shop keeps it, "55 1234 5678", or as much as there is.
 * Another one stays as it is, for the form to refuse: cut to ten digits it would be somebody else's.
 */
export function phoneNumber(text: string, former = "") {
  const bare = text.replace(/[\s().-]/g, "");
  const digits = WITH_CODE.exec(bare)?.[1] ?? bare;
  if (/^\d{0,10}$/.test(digits)) {
    return [digits.slice(0, 2), digits.slice(2, 6), digits.slice(6)].filter(Boolean).join(" ");
  }
  const isKeyTooMany = /^\d{11}$/.test(bare) && text.length === former.length + 1 && !MAY_BE_CODE.test(bare);
  return isKeyTooMany ? former : text;
}
