/*
 * Asks for the email of a PayPal account and hands it to the owner once it passes the rules. The
 * input and the button work on the same form object, so a press on the button can bring up the
 * message at the input.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Keyboard, View } from "react-native";
import { object, string } from "yup";
import { Button } from "../../DesignSystem/Legacy/Button";
import { LegacyInput } from "../../DesignSystem/Legacy/LegacyInput";
import { useCheckoutForm } from "../form/useCheckoutForm";
import { largeButton } from "./largeButton";

export type PaypalAccount = { paypalEmail: string };

export type PaypalFormProps = { onSubmit: (account: PaypalAccount) => void };

const initialValues: PaypalAccount = { paypalEmail: "" };

/**
 * Yup's email check lets an empty string pass, so it is required that rejects "", with its own
 * message, while "ana@" fails the email check.
 */
const rules = object({
  paypalEmail: string().email("Email must be a valid email").required("PayPal Email is required"),
});

/** Its button is never disabled: pressing it tells what is missing. */
export function PaypalForm({ onSubmit }: PaypalFormProps) {
  const form = useCheckoutForm({
    initialValues,
    rules,
    // The owner gets a copy, so changing it doesn't touch the form's values. The keyboard goes
    // only after onSubmit has returned.
    onSubmit: (account) => {
      onSubmit({ ...account });
      Keyboard.dismiss();
    },
  });
  return (
    <View style={tailwind`grow justify-between gap-5`}>
      <LegacyInput
        formProps={form}
        name="paypalEmail"
        label="Email"
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        autoCorrect={false}
        returnKeyType="next"
      />
      <Button title="Connect Paypal" onPress={() => form.submitForm()} {...largeButton} />
    </View>
  );
}
