import type { TextInputProps } from "react-native";

/** Phones' keyboards put a blank behind an e-mail address that they suggest, and curl the apostrophe in a name. */
export function typedText(text: string, field: Pick<TextInputProps, "keyboardType" | "autoCapitalize">) {
  if (field.keyboardType === "email-address") return text.trim();
  return field.autoCapitalize === "words" ? text.replaceAll("’", "'") : text;
}
