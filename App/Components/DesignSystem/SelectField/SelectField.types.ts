import type { ComponentType, ReactNode } from "react";
import type { ColorValue } from "react-native";

export type SelectItem = { label: string; value: string };

/**
 * A field, drawn by its children, that opens the system's list of choices.
 * The list begins with the title, which stands for no choice and has the value "".
 */
export type SelectFieldComponent = ComponentType<{
  title: string;
  titleColor?: ColorValue;
  items: readonly SelectItem[];
  value?: string;
  onChoose: (value: string) => void;
  onOpen?: () => void;
  /** Also called when the list closes without a choice. */
  onClose?: () => void;
  /** The id of the text that tells what is wrong. */
  errorId?: string;
  children: ReactNode;
  testId?: string;
}>;
