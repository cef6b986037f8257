/*
 * Draws the dollar sign and the input for an amount the holder types. The owner holds the text and
 * the error, and hears of focus, blur and typing through callbacks; formatNumber shapes the text
 * in the input.
 */
import { useLargeText } from "@hooks/useLargeText";
import { formatNumber } from "@lib/pure/amounts/formatNumber";
import { tailwind } from "@lib/pure/tailwind";
import type { Ref } from "react";
import { type TextInputInstance, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { FormattedInput } from "../DesignSystem/TextInput/FormattedInput";

type FreeAmountFieldProps = {
  /**
   * Lets the owner focus the input or blur it from outside.
   */
  ref?: Ref<TextInputInstance>;
  label: string;
  value: string;
  /**
   * Colours the dollar sign and the underline, and tells assistive technology through
   * aria-invalid. No message is shown here.
   */
  hasError: boolean;
  /** The amount isn't the chosen one: the tab key passes by, a press still begins to type. */
  isIdle: boolean;
  onFocus: () => void;
  onBlur: () => void;
  onChange: (typed: string) => void;
};

export function FreeAmountField(props: FreeAmountFieldProps) {
  const { ref, label, value, hasError, isIdle, onFocus, onBlur, onChange } = props;
  // Large type needs more room for the same digits, so the input grows from w-32 to w-56.
  const isLarge = useLargeText();
  return (
    <View style={tailwind`ml-auto flex-row items-center gap-1 py-2 pr-3`}>
      <Text className={hasError && "text-service-error"}>$</Text>
      <FormattedInput
        ref={ref}
        aria-label={label}
        aria-invalid={hasError}
        value={value}
        format={formatNumber}
        onChangeText={onChange}
        onFocus={onFocus}
        onBlur={onBlur}
        tabIndex={isIdle ? -1 : 0}
        keyboardType="numeric"
        autoCorrect={false}
        autoComplete="off"
        testID="payment-free-amount"
        style={[
          tailwind.style(
            "min-h-10 border-b p-0 text-right font-gotham-book text-default text-black",
            isLarge ? "w-56" : "w-32",
            hasError ? "border-service-error" : "border-black",
          ),
          { outlineWidth: 0, outlineStyle: "solid" },
        ]}
      />
    </View>
  );
}
