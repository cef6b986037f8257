/*
 * Asks for an e-mail address and passes it to the owner, which sends the request and reports its
 * progress through loading. Checking and submitting go through useAccountForm, with the rules of
 * the other forgotten-password form, so a change to those rules affects both.
 */
import { ForgotPasswordFormIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { Colors } from "@themes/Colors";
import type { ComponentProps } from "react";
import { useWindowDimensions, View } from "react-native";
import { Button } from "../../DesignSystem/Legacy/Button";
import { LegacyInput } from "../../DesignSystem/Legacy/LegacyInput";
import { type ForgotPasswordValues, forgotPasswordRules } from "../Password/ForgotPasswordForm";
import { useAccountForm } from "./useAccountForm";

type ForgotPassFormProps = {
  onSubmit: (values: ForgotPasswordValues) => void;
  /**
   * Set by the owner while its request runs; the form does not track this itself.
   */
  loading: boolean;
  /** Laid over the button's own. */
  buttonLoginProps?: ComponentProps<typeof Button>;
};

const initialValues: ForgotPasswordValues = { email: "" };

/** What stands above and below the form on its screen. */
const AROUND = 280;

/** Asks who has forgotten the password for the e-mail address; the button stands at the screen's foot. */
export function ForgotPassForm({ onSubmit, loading, buttonLoginProps }: ForgotPassFormProps) {
  // Follows the window, so the layout adapts when the device is turned.
  const { height } = useWindowDimensions();
  const { formProps, submitProps } = useAccountForm({ initialValues, rules: forgotPasswordRules, onSubmit });

  // A window 800 high gives the form at least 520, and the free space between the input and the
  // button pushes the button down. As a minimum it still lets the content grow. On the button
  // later props win: buttonLoginProps can replace loading and the submit handler, but not the test
  // properties, which come last.
  return (
    <View
      {...testProperties(ForgotPasswordFormIds.root)}
      style={{ minHeight: height - AROUND, justifyContent: "space-between" }}
    >
      <LegacyInput
        formProps={formProps}
        name="email"
        label="Email"
        required
        placeholder="Enter email"
        placeholderTextColor={Colors.gray3}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        inputContainerStyle={{ borderWidth: 1 }}
        {...testProperties(ForgotPasswordFormIds.emailField)}
      />
      <Button
        title="SUBMIT"
        loading={loading}
        {...submitProps}
        {...buttonLoginProps}
        {...testProperties(ForgotPasswordFormIds.forgotSubmit)}
      />
    </View>
  );
}
