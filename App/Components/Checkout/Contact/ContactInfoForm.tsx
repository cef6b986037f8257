/*
 * Asks for an email address and a phone number and hands both to `onSubmit` once they meet the
 * rules. `useCheckoutForm` holds the values and applies the rules; the inputs find their value by
 * `name`, so these names must match the keys of `ContactInfo`.
 */
import AppConfig from "@config/appConfig";
import { View } from "react-native";
import { object } from "yup";
import { LegacyInput } from "../../DesignSystem/Legacy/LegacyInput";
import { phoneNumber, required } from "../form/rules";
import { type ButtonSubmitProps, SubmitButton } from "../form/SubmitButton";
import { useCheckoutForm } from "../form/useCheckoutForm";

export type ContactInfo = { email: string; phone: string };

export type ContactInfoFormProps = {
  onSubmit?: (info: ContactInfo) => void;
  buttonSubmitProps?: ButtonSubmitProps;
};

/**
 * Empty strings rather than undefined, so both fields have a value from the first drawing.
 */
const initialValues: ContactInfo = { email: "", phone: "" };

/**
 * An empty email is told that it is required, "ana" that it isn't valid. The keyboard type doesn't
 * keep letters out everywhere, so the phone rule checks for digits itself.
 */
const rules = object({
  email: required("Email").email("Email must be a valid email"),
  phone: phoneNumber("Phone Number"),
});

export function ContactInfoForm({ onSubmit, buttonSubmitProps }: ContactInfoFormProps) {
  const form = useCheckoutForm({ initialValues, rules, onSubmit });
  return (
    <View>
      <LegacyInput
        formProps={form}
        name="email"
        placeholder="Email Address"
        accessibilityLabel="Email Address"
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
      />
      <LegacyInput
        formProps={form}
        name="phone"
        placeholder="Phone Number"
        accessibilityLabel="Phone Number"
        keyboardType="number-pad"
        autoComplete="tel-national"
        maxLength={AppConfig.phoneLength.max}
      />
      <SubmitButton form={form} title="SAVE" buttonSubmitProps={buttonSubmitProps} />
    </View>
  );
}
