/** Codes of the country, of mobile phones and of long distance: no Mexican number begins like this. */
const CODE = /^(52|04[45]|0|1)/;

/** The ten digits of a phone number, or as many as there are, whatever stands before or between them. */
export function phoneDigits(text: string) {
  const digits = text.replace(/\D/g, "");
  if (digits.length !== 11) return digits.slice(-10);
  // Someone types: a number with its codes, which goes on, or a digit too many.
  return CODE.test(digits) ? digits.replace(CODE, "") : digits.slice(0, 10);
}

/** The same as the forms show it and the shop keeps it: "55 1234 5678". */
export function phoneNumber(text: string) {
  const digits = phoneDigits(text);
  return [digits.slice(0, 2), digits.slice(2, 6), digits.slice(6)].filter(Boolean).join(" ");
}

const MEXICAN = /^(\+?521?|01|04[45])?\d{10}$/;

/** A stored number as a form begins with it. One from abroad or with an extension stays as it is. */
export const storedPhoneNumber = (text: string) =>
  MEXICAN.test(text.replace(/[\s().-]/g, "")) ? phoneNumber(text) : text;
