/*
 * Takes the six digits of a texted code through one nearly transparent text input, while a row of
 * pressable cells draws what has been typed. The code itself lives with the owner: typing and
 * pressing a cell both end in onChange, and the new code comes back as a prop. Focus is the one
 * thing held here; together with the code's length it decides which cell shows the blinking caret.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { useLateFocus } from "@components/DesignSystem/TextInput/useLateFocus";
import { tailwind } from "@lib/pure/tailwind";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { Platform, Pressable, TextInput, type TextInputInstance, View } from "react-native";
import Animated from "react-native-reanimated";

export const CODE_LENGTH = 6;
/**
 * The cell indexes 0 to 5, built once; they serve as keys and as positions in the code.
 */
const cells = Array.from({ length: CODE_LENGTH }, (_, cell) => cell);

type CodeFieldProps = {
  code: string;
  hasError: boolean;
  onChange: (code: string) => void;
  onSubmit: () => void;
};

/** The digits of a code that came as a text message. One unseen input takes them, the cells show them. */
export function CodeField({ code, hasError, onChange, onSubmit }: CodeFieldProps) {
  const { t } = useTranslation();
  const input = useRef<TextInputInstance>(null);
  const [isFocused, setIsFocused] = useState(false);
  useLateFocus(input, true, 400);

  const change = (text: string) => {
    // Blanks go before the cut, so "12 34 567" becomes "123456"; cutting first would lose digits.
    const digits = text.replace(/\D/g, "").slice(0, CODE_LENGTH); // a copied code may have blanks in it
    onChange(digits);
    // A full code gives up the focus, which also takes the caret away.
    if (digits.length === CODE_LENGTH) input.current?.blur();
  };
  const startAt = (cell: number) => {
    // Pressing a cell drops its digit and those after it: with "1234", cell 2 leaves "12". A cell
    // past the end changes nothing, but onChange still runs.
    onChange(code.slice(0, cell));
    input.current?.focus();
  };
  // An error colours all six lines and wins over focus. With six digits typed no cell equals
  // code.length, so none is accented.
  const lineOf = (cell: number) => {
    if (hasError) return "border-service-error";
    return isFocused && cell === code.length ? "border-accent" : "border-border";
  };

  return (
    <View style={tailwind`w-full max-w-[360px]`}>
      <TextInput
        ref={input}
        aria-label={t("credit.payment.verification")}
        value={code}
        onChangeText={change}
        onSubmitEditing={onSubmit}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        autoComplete={Platform.OS === "android" ? "sms-otp" : "one-time-code"}
        inputAccessoryViewID="credit-otp-code-field"
        caretHidden
        style={[tailwind`absolute inset-0`, unseen]}
      />
      <View style={tailwind`flex-row gap-3.5`}>
        {cells.map((cell) => (
          <Pressable
            key={cell}
            accessible={false}
            aria-hidden
            tabIndex={-1}
            testID="credit-otp-code-cell"
            onPress={() => startAt(cell)}
            style={tailwind.style("h-12 flex-1 items-center justify-center border-b bg-white", lineOf(cell))}
          >
            {isFocused && cell === code.length ? (
              <Animated.View style={[tailwind`h-7 w-0.5 bg-accent`, blinking]} />
            ) : (
              <Text className="text-xl">{code[cell]}</Text>
            )}
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/** Without any opacity it would not exist for screen readers. */
const unseen = { opacity: 0.02, color: "transparent", outlineWidth: 0, outlineStyle: "solid" } as const;

/**
 * Alternating makes the caret fade out and back in, 500 ms each way, instead of jumping back to
 * full opacity.
 */
const blinking = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
  animationDuration: "500ms",
  animationDirection: "alternate",
  animationIterationCount: "infinite",
} as const;
