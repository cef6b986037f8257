import { tailwind } from "@lib/tailwind";
import { Colors } from "@themes";
import { TailwindColors } from "@themes/tailwind";
import { useEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { Pressable, View } from "react-native";
import { OtpInput, type OtpInputRef } from "react-native-otp-entry";

export const CODE_LENGTH = 6;

type CodeFieldProps = {
  code: string;
  hasError: boolean;
  onChange: (code: string) => void;
  onSubmit: () => void;
};

/** The digits of a code that came as a text message, each in a cell of its own. */
export function CodeField({ code, hasError, onChange, onSubmit }: CodeFieldProps) {
  const { t } = useTranslation();
  const input = useRef<OtpInputRef>(null);

  useEffect(() => {
    // The screen has to stand still before the keyboard moves it.
    const timer = setTimeout(() => input.current?.focus(), 400);
    return () => clearTimeout(timer);
  }, []);

  const startAt = (cell: number) => {
    input.current?.setValue(code.slice(0, cell));
    input.current?.focus();
  };

  return (
    <View style={tailwind`w-full max-w-[360px] self-center`}>
      <OtpInput
        ref={input}
        numberOfDigits={CODE_LENGTH}
        type="numeric"
        autoFocus={false}
        blurOnFilled
        focusColor={Colors.accent}
        onTextChange={onChange}
        textInputProps={{
          "aria-label": t("credit.payment.verification"),
          inputAccessoryViewID: "credit-otp-code-field",
          keyboardType: "number-pad",
          // A copied code may have blanks in it.
          maxLength: undefined,
          onChangeText: (text) => input.current?.setValue(text.replace(/\D/g, "")),
          onSubmitEditing: onSubmit,
        }}
        theme={{
          containerStyle: tailwind`gap-3.5`,
          pinCodeContainerStyle: {
            ...tailwind`h-12 w-auto flex-1 rounded-none border-0 border-b`,
            borderColor: hasError ? TailwindColors["service-error"] : TailwindColors.border,
          },
          focusedPinCodeContainerStyle: hasError ? { borderColor: TailwindColors["service-error"] } : {},
          pinCodeTextStyle: tailwind`font-gotham-book text-xl text-black`,
        }}
      />
      <View style={tailwind`absolute inset-0 flex-row`}>
        {Array.from({ length: CODE_LENGTH }, (_, cell) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
            key={cell}
            accessible={false}
            aria-hidden
            tabIndex={-1}
            onPress={() => startAt(cell)}
            style={tailwind`flex-1`}
          />
        ))}
      </View>
    </View>
  );
}
