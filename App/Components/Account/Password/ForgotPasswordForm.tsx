/*
 * Asks for the email address of an account and passes it to the owner, who sends the request and
 * reports progress through `loading`. Formik keeps the value and runs the exported rules, and the
 * button stays disabled until the address is changed and valid.
 */
import { ForgotPasswordFormIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { Formik } from "formik";
import type { ComponentProps } from "react";
import { Keyboard, View } from "react-native";
import { object, string } from "yup";
import { Button } from "../../DesignSystem/Legacy/Button";
import { LegacyInput } from "../../DesignSystem/Legacy/LegacyInput";

export type ForgotPasswordValues = { email: string };

type ForgotPasswordFormProps = {
  onSubmit: (values: ForgotPasswordValues) => void;
  loading: boolean;
  /** Laid over the button's own. */
  buttonLoginProps?: ComponentProps<typeof Button>;
};

const initialValues: ForgotPasswordValues = { email: "" };

/**
 * Formik treats an empty text as missing, which the format rule lets pass, so "" is told as
 * required and "ana" as not valid.
 */
export const forgotPasswordRules = object({
  email: string().email("Email must be a valid email").required("Email is required"),
});

export function ForgotPasswordForm({ onSubmit, loading, buttonLoginProps }: ForgotPasswordFormProps) {
  // Doesn't wait for the owner's work: the keyboard closes as soon as `onSubmit` returns.
  const submit = (values: ForgotPasswordValues) => {
    onSubmit(values);
    Keyboard.dismiss();
  };

  // The button's test properties come after `buttonLoginProps`, so an owner can replace its title
  // or handler but not those.
  return (
    <Formik initialValues={initialValues} validationSchema={forgotPasswordRules} onSubmit={submit}>
      {(formProps) => (
        <View {...testProperties(ForgotPasswordFormIds.root)}>
          <LegacyInput
            formProps={formProps}
            name="email"
            label="Email"
            required
            info="Enter registered email address"
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            {...testProperties(ForgotPasswordFormIds.emailField)}
          />
          <Button
            title="SUBMIT"
            onPress={() => formProps.submitForm()}
            disabled={!formProps.isValid || !formProps.dirty}
            loading={loading}
            {...buttonLoginProps}
            {...testProperties(ForgotPasswordFormIds.forgotSubmit)}
          />
        </View>
      )}
    </Formik>
  );
}
