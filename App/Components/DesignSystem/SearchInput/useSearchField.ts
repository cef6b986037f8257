import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { Platform, type TextInputInstance } from "react-native";
import { useLateFocus } from "../TextInput/useLateFocus";

export type SearchInputRef = { handleClear: () => void };

export type SearchFieldOptions = {
  ref?: Ref<SearchInputRef>;
  /** The first text. Later ones don't reach the field. */
  value?: string;
  /** `onChange` hears capitals; the field shows what was typed. */
  uppercase?: boolean;
  onChange?: (text: string) => void;
  /** Gets a function that empties the field without a call of `onChange`. */
  onCancelPress?: (clear: () => void) => void;
  /** True when the field takes the focus, false when it is left empty. */
  onFocus?: (isFocused: boolean) => void;
  onBlur?: () => void;
  initFocus?: boolean;
  showCancel?: boolean;
};

/** What stands in a search field, who is typing, and what the owner hears of both. */
export function useSearchField({
  ref,
  value = "",
  uppercase = false,
  onChange,
  onCancelPress,
  onFocus,
  onBlur,
  initFocus = false,
  showCancel = true,
}: SearchFieldOptions) {
  const input = useRef<TextInputInstance>(null);
  const [text, setText] = useState(value);
  const [focused, setFocused] = useState(false);
  const latestText = useRef(value);
  // In a browser the first letters would be lost.
  useLateFocus(input, initFocus, Platform.OS === "web" ? 0 : 500);

  function change(next: string) {
    latestText.current = next;
    setText(next);
  }

  function type(next: string) {
    change(next);
    onChange?.(uppercase ? next.toUpperCase() : next);
  }

  function enter() {
    setFocused(true);
    onFocus?.(true);
  }

  function leave() {
    setFocused(false);
    onBlur?.();
    if (!latestText.current) onFocus?.(false);
  }

  function handleClear() {
    type("");
    if (showCancel) return;
    if (input.current?.isFocused()) input.current.blur();
    else onFocus?.(false);
  }
  useImperativeHandle(ref, () => ({ handleClear }));

  function cancel() {
    input.current?.blur();
    setFocused(false);
    onCancelPress?.(() => change(""));
  }

  return { input, text, focused, type, enter, leave, handleClear, cancel };
}
