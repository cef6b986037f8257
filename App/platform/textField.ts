import { Platform, type TextInputProps } from "react-native";
import type { TextField } from "./textField.types";

/** React Native translates a browser's words, but lacks these; for a street it asks Android for the state. */
const words: { [word: string]: TextInputProps["autoComplete"] } =
  Platform.OS === "ios"
    ? { "tel-national": "tel" }
    : { "address-line1": "street-address", "cc-name": "name" };

export const textField: TextField = {
  floatingLabel: {},
  searchInput: { multiline: true, submitBehavior: "blurAndSubmit" },
  keepsFocus: {},
  autoComplete: (word) => word && (words[word] ?? word),
};
