/*
 * Takes the CVV and passes it to onSubmit once the rules hold. The input and SubmitButton share
 * one form object, so both work from the same value and the same errors.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { object, string } from "yup";
import { LegacyInput } from "../../DesignSystem/Legacy/LegacyInput";
import { type ButtonSubmitProps, SubmitButton } from "../form/SubmitButton";
import { useCheckoutForm } from "../form/useCheckoutForm";

export type SecurityCodeFormProps = {
  onSubmit?: (values: { cvv: string }) => void;
  buttonSubmitProps?: ButtonSubmitProps;
};

const initialValues = { cvv: "" };

/**
 * Keep the 3 equal to the input's maxLength: if the rule asked for more, no entry could meet it.
 * An empty field breaks both rules, and the length message is the one shown.
 */
const rules = object({
  cvv: string().length(3, "CVV requires 3 digits to be entered").required("CVV is required"),
});

/** Asks for the code of a card that is known already, to pay with it. */
export function SecurityCodeForm({ onSubmit, buttonSubmitProps }: SecurityCodeFormProps) {
  const form = useCheckoutForm({ initialValues, rules, onSubmit });
  return (
    <View style={tailwind`gap-3`}>
      <LegacyInput
        formProps={form}
        name="cvv"
        placeholder="CVV number"
        accessibilityLabel="CVV number"
        keyboardType="number-pad"
        autoComplete="cc-csc"
        secureTextEntry
        maxLength={3}
      />
      <SubmitButton form={form} title="CONFIRM PAYMENT" buttonSubmitProps={buttonSubmitProps} />
    </View>
  );
}
