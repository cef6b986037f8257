import type { TextInputProps, ViewProps } from "react-native";

type AutoComplete = TextInputProps["autoComplete"];

export type TextField = {
  /** For the label that floats over the input behind it: it also makes way for what a browser fills in. */
  floatingLabel: ViewProps;
  searchInput: TextInputProps;
  /** For a control beside an input: pressing it leaves the focus where it is. */
  keepsFocus: ViewProps;
  /** What a field asks for, given in a browser's word, in one that the system knows. */
  autoComplete(word: AutoComplete): AutoComplete;
};
