/*
 * Takes a new password twice and hands both values to the owner; the current one is not asked for.
 * The rule for the password itself is shared with the form that changes a known password, while
 * the messages about the confirmation are this form's own. useAccountForm connects values, rules
 * and submission to the inputs and the button.
 */
import { ForgotPasswordFormIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import type { ComponentProps } from "react";
import { View } from "react-native";
import { object, ref, string } from "yup";
import { Button } from "../../DesignSystem/Legacy/Button";
import { LegacyInput } from "../../DesignSystem/Legacy/LegacyInput";
import { newPassword } from "./newPassword";
import { useAccountForm } from "./useAccountForm";

type ResetPasswordValues = { newPassword: string; confirmPassword: string };

type ResetPasswordFormProps = {
  onSubmit?: (values: ResetPasswordValues) => void;
  /** Laid over the button's own. */
  buttonLoginProps?: ComponentProps<typeof Button>;
};

const initialValues: ResetPasswordValues = { newPassword: "", confirmPassword: "" };

/**
 * Built once for the module, as none of its messages are translated. The confirmation must equal
 * newPassword, and required turns away the case in which both are empty and therefore equal.
 */
const rules = object({
  newPassword,
  confirmPassword: string()
    .oneOf([ref("newPassword")], "Password combination not match")
    .required("Confirm password is required"),
});

/** A new password for who has forgotten the old one. */
export function ResetPasswordForm({ onSubmit, buttonLoginProps }: ResetPasswordFormProps) {
  const { formProps, submitProps } = useAccountForm({ initialValues, rules, onSubmit });
  // Shared props for both inputs. The const assertion keeps "none" and "new-password" as exact
  // values; as plain strings they would not fit the input's types when spread.
  const field = (name: keyof ResetPasswordValues) =>
    ({
      formProps,
      name,
      required: true,
      secureTextEntry: true,
      autoCapitalize: "none",
      autoComplete: "new-password",
      ...testProperties(ForgotPasswordFormIds.emailField),
    }) as const;

  // The hints only inform: what counts is newPassword in the rules, so the two need to be changed
  // together. On the button buttonLoginProps comes after submitProps and can replace its handler,
  // while the test properties come last and stay.
  return (
    <View {...testProperties(ForgotPasswordFormIds.root)}>
      <LegacyInput
        {...field("newPassword")}
        label="Create New Password"
        info="Min. 8 character combined with Caps and special characters"
      />
      <LegacyInput
        {...field("confirmPassword")}
        label="Confirm New Password"
        info="Enter the same password"
      />
      <Button
        title="SUBMIT"
        buttonStyle={{ backgroundColor: "#2A3540" }}
        titleStyle={{ fontSize: 17 }}
        {...submitProps}
        {...buttonLoginProps}
        {...testProperties(ForgotPasswordFormIds.forgotSubmit)}
      />
    </View>
  );
}
