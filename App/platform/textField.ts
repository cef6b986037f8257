import type { TextField } from "./textField.types";

export const textField: TextField = {
  floatingLabel: {},
  searchInput: { multiline: true, submitBehavior: "blurAndSubmit" },
  keepsFocus: {},
};
