import { typedText } from "@lib/pure/text/typedText";
import type { Ref } from "react";
import { TextInput, type TextInputInstance, type TextInputProps } from "react-native";

type FormattedInputProps = TextInputProps & {
  ref?: Ref<TextInputInstance>;
  format: (text: string, former: string) => string;
};

/** An input that sets signs between what is typed. */
export function FormattedInput({ format, value = "", onChangeText, ...props }: FormattedInputProps) {
  return (
    <TextInput
      {...props}
      value={value}
      onChange={({ nativeEvent }) => {
        const text = typedText(nativeEvent.text, {});
        // A browser's Delete key steps over the sign: the digit before it isn't meant.
        const isForward = "inputType" in nativeEvent && nativeEvent.inputType === "deleteContentForward";
        onChangeText?.(format(isForward ? text : withoutSign(text, value, format), value));
      }}
    />
  );
}

/** Who deletes a sign that the field sets again means the digit before it: else the key would do nothing for ever. */
function withoutSign(text: string, former: string, format: FormattedInputProps["format"]) {
  if (text.length !== former.length - 1 || format(text, former) !== former) return text;
  const sign = [...former].findIndex((character, place) => character !== text[place]);
  return text.slice(0, Math.max(0, sign - 1)) + text.slice(sign);
}
