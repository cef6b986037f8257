/*
 * Asks for a gift card's code and PIN and passes both to `onSubmit`. The form state and the rules
 * meet in `useCheckoutForm`, which the inputs and the button share through `form`.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { object, string } from "yup";
import { LegacyInput } from "../../DesignSystem/Legacy/LegacyInput";
import { type ButtonSubmitProps, SubmitButton } from "../form/SubmitButton";
import { useCheckoutForm } from "../form/useCheckoutForm";
import { largeButton } from "./largeButton";

/**
 * Both are text, though typed on a number pad: as numbers they would lose leading zeros.
 */
export type GiftCard = { code: string; PIN: string };

export type GiftCardFormProps = {
  onSubmit?: (card: GiftCard) => void;
  buttonSubmitProps?: ButtonSubmitProps;
};

const initialValues: GiftCard = { code: "", PIN: "" };

/**
 * Asks just that both are filled in; the length is limited by the inputs.
 */
const rules = object({
  code: string().required("Gift Card Code is required"),
  PIN: string().required("PIN number is required"),
});

export function GiftCardForm({ onSubmit, buttonSubmitProps }: GiftCardFormProps) {
  const form = useCheckoutForm({ initialValues, rules, onSubmit });
  // What both inputs have in common. `as const` keeps "number-pad" and "off" as literal types,
  // where a plain object would widen them to `string`.
  const field = {
    formProps: form,
    required: true,
    keyboardType: "number-pad",
    autoComplete: "off",
    maxLength: 16,
  } as const;
  return (
    <View style={tailwind`gap-3`}>
      <LegacyInput {...field} name="code" label="Gift Card Numbers" />
      <LegacyInput {...field} name="PIN" label="PIN" />
      <SubmitButton
        form={form}
        title="Apply Gift Card"
        {...largeButton}
        buttonSubmitProps={buttonSubmitProps}
      />
    </View>
  );
}
