import AppConfig from "@config/appConfig";
import { View } from "react-native";
import { object, string } from "yup";
import { LegacyInput } from "../../DesignSystem/Legacy/LegacyInput";
import { type ButtonSubmitProps, SubmitButton } from "../form/SubmitButton";
import { useCheckoutForm } from "../form/useCheckoutForm";

export type ContactInfo = { email: string; phone: string };

export type ContactInfoFormProps = {
  onSubmit?: (info: ContactInfo) => void;
  buttonSubmitProps?: ButtonSubmitProps;
};

const initialValues: ContactInfo = { email: "", phone: "" };
const { min, max } = AppConfig.phoneLength;

const rules = object({
  email: string().required("Email is required").email("Email must be a valid email"),
  phone: string()
    .required("Phone Number is required")
    .matches(/^\d+$/, "Phone Number requires digits to be entered")
    .min(min, "Phone Number requires at least 10 digits to be entered"),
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
        maxLength={max}
      />
      <SubmitButton form={form} title="SAVE" buttonSubmitProps={buttonSubmitProps} />
    </View>
  );
}
