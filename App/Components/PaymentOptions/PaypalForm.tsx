/*
 * Collects the email and phone number of a PayPal account, and leaves validation, the button and
 * sending to `PaymentForm`. Both fields write to the form by name. A phone number that comes in
 * too long, as from autofill, is rewritten before it is kept.
 */
import { tailwind } from "@lib/pure/tailwind";
import { phoneNumber } from "@lib/pure/text/phoneNumber";
import { Images, Metrics } from "@themes";
import { type ComponentRef, useRef } from "react";
import { Image, type TextInput, View } from "react-native";
import { object, string } from "yup";
import { LegacyInput } from "../DesignSystem/Legacy/LegacyInput";
import { PaymentForm } from "./PaymentForm";

export type PaypalFormValues = { paypalEmail: string; paypalNumber: string };

type PaypalFormProps = { onSubmit: (values: PaypalFormValues) => unknown; loading?: boolean };

/**
 * Empty text in both fields, so the button stays disabled until one of them is filled in.
 */
const initialValues: PaypalFormValues = { paypalEmail: "", paypalNumber: "" };

/**
 * Shared by the rule, its message and the phone field's handler, which must agree on the limit.
 */
const MOST_DIGITS = 10;

/**
 * Spaces, a plus sign or dashes fail the pattern. Ten digits such as "0123456789" pass and eleven
 * don't; there is no lower limit beyond the one digit that the pattern needs.
 */
const rules = object({
  paypalEmail: string().email("Email must be a valid email").required("PayPal Email is required"),
  paypalNumber: string()
    .matches(/^\d+$/, "PayPal Phone Number requires digits to be entered")
    .max(MOST_DIGITS, `PayPal Phone Number requires at most ${MOST_DIGITS} digits to be entered`)
    .required("PayPal Phone Number is required"),
});

/** Asks which PayPal account to keep. */
export function PaypalForm(props: PaypalFormProps) {
  // Lets the keyboard's next key on the email move on to the phone number.
  const phone = useRef<ComponentRef<typeof TextInput>>(null);
  return (
    <PaymentForm
      {...props}
      initialValues={initialValues}
      rules={rules}
      buttonTitle="ALLOW CONNECTION"
      padding={Metrics.baseMargin}
    >
      {(formProps) => (
        <>
          <View style={tailwind`flex-row items-center gap-2`}>
            <Image source={Images.logo_paypal} style={{ width: 25, height: 25 }} resizeMode="contain" />
            <Image source={Images.ic_paypal} style={{ width: 60, height: 17 }} resizeMode="contain" />
          </View>
          <LegacyInput
            formProps={formProps}
            name="paypalEmail"
            label="PayPal Email"
            autoCapitalize="none"
            autoComplete="email"
            autoCorrect={false}
            keyboardType="email-address"
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => phone.current?.focus()}
          />
          <LegacyInput
            ref={phone}
            formProps={formProps}
            name="paypalNumber"
            label="PayPal Phone"
            autoCapitalize="words"
            autoComplete="tel-national"
            returnKeyType="next"
            // The field's own limit would cut a number with its country's code to a wrong one.
            onChangeText={(text) => {
              // Up to ten characters need no rewriting here; the eleventh is what brings a text to
              // the lines below.
              if (text.length <= MOST_DIGITS) return;
              // The value from before this change goes along with the new text.
              const number = phoneNumber(text, formProps.values.paypalNumber);
              // The rules take digits alone, so the spaces must go: "912 345 678" is kept as
              // "912345678".
              formProps.setFieldValue("paypalNumber", number.replaceAll(" ", ""));
            }}
          />
        </>
      )}
    </PaymentForm>
  );
}
