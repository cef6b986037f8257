/**
 * Upper-cases the first character and lower-cases the rest, so "ANA MARÍA" becomes "Ana maría";
 * null, undefined and an empty text all give "".
 */
export function ucFirst(text?: string | null) {
  return text ? text.charAt(0).toUpperCase() + text.slice(1).toLowerCase() : "";
}
