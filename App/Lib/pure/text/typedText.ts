import type { TextInputProps } from "react-native";

/** Marks of direction and width that come along with a copied text. */
const UNSEEN = /[\u00AD\u200B\u200E\u200F\u202A-\u202E\u2060\u2066-\u2069\uFEFF]/g;

/**
 * What a field takes of what was typed, pasted or filled in. Phones' keyboards put a blank behind an e-mail
 * address that they suggest, and curl the apostrophe in a name; numbers are copied in groups, "C.P." before them.
 */
export function typedText(text: string, field: Pick<TextInputProps, "keyboardType" | "autoCapitalize">) {
  const seen = text.normalize().replace(UNSEEN, "");
  if (field.keyboardType === "email-address") return seen.trim();
  if (field.keyboardType === "number-pad") return seen.replace(/^[^\d+]+(?=\d)|\s/g, "");
  return field.autoCapitalize === "words" ? seen.replace(/[‘’]/g, "'") : seen;
}
