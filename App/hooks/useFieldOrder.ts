import { focusOn } from "@platform/focus";
import { useRef } from "react";
import type { TextInputInstance } from "react-native";
import type { MaskInputProps } from "react-native-mask-input";

/** The keyboard's return key leads from each text field of a form to the next one. */
export function useFieldOrder<Key extends string>(keys: readonly Key[]) {
  const inputs = useRef(new Map<Key, TextInputInstance | null>());

  const order = (key: Key, inputProps?: MaskInputProps) => {
    const next = keys[keys.indexOf(key) + 1];
    return {
      inputRef: (input: TextInputInstance | null) => void inputs.current.set(key, input),
      onSubmitEditing: () => void (next && inputs.current.get(next)?.focus()),
      inputProps: {
        returnKeyType: next ? "next" : "done",
        // The keyboard stays open on the way.
        submitBehavior: next ? "submit" : "blurAndSubmit",
        ...inputProps,
      } satisfies MaskInputProps,
    };
  };
  order.focus = (key: string) => inputs.current.get(key as Key)?.focus();
  /** Without the keyboard of a phone. */
  order.pointAt = (key: Key) => focusOn(inputs.current.get(key) ?? null);
  return order;
}
