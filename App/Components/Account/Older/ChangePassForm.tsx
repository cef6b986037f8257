/*
 * Lets a signed-in customer replace the password, by giving the current one and the new one twice.
 * The rules and starting values go to useAccountForm, which returns what the inputs and the button
 * need to work together. A link between the fields leads to the owner's reset for those who no
 * longer know the current password.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { object, ref, string } from "yup";
import { Button } from "../../DesignSystem/Legacy/Button";
import { LegacyPasswordInput } from "../../DesignSystem/Legacy/LegacyPasswordInput";
import { Text } from "../../DesignSystem/Text/Text";
import { newPassword } from "./newPassword";
import { useAccountForm } from "./useAccountForm";

/**
 * The keys tie the form together: starting values, rules, field names and test IDs all use them.
 */
type ChangePassValues = { currentPassword: string; newPassword: string; confirmPassword: string };

type ChangePassFormProps = { onSubmit: (values: ChangePassValues) => void; onResetPassword: () => void };

const initialValues: ChangePassValues = { currentPassword: "", newPassword: "", confirmPassword: "" };

/**
 * Takes its one translated message as an argument, since t is only at hand inside the component.
 * The confirmation is compared with the sibling field: "Abc#1234" against "Abc#1235" gives the
 * mismatch message. Two empty fields do match, so required is needed as well.
 */
const rulesWith = (currentPasswordRequired: string) =>
  object({
    currentPassword: string().required(currentPasswordRequired),
    newPassword,
    confirmPassword: string()
      .oneOf([ref("newPassword")], "Passwords do not match. Please try again.")
      .required("Confirm new password is required"),
  });

/** A new password for who still knows the current one. */
export function ChangePassForm({ onSubmit, onResetPassword }: ChangePassFormProps) {
  const { t } = useTranslation();
  // The initializer runs once, so the same rules object serves all renders; its message stays in
  // the language in use when the form was mounted.
  const [rules] = useState(() => rulesWith(t("password_required")));
  const { formProps, submitProps } = useAccountForm({ initialValues, rules, onSubmit });
  // What the three inputs share; the name also makes the test ID, so newPassword becomes
  // newPassword-input.
  const field = (name: keyof ChangePassValues) => ({
    formProps,
    name,
    required: true,
    testID: `${name}-input`,
  });

  return (
    <View style={{ paddingVertical: 10 }}>
      <LegacyPasswordInput
        {...field("currentPassword")}
        label="Current Password"
        autoComplete="current-password"
      />
      <Text testID="forgot-password" className="mb-4 self-start py-3 text-pink" onPress={onResetPassword}>
        {t("forgot_password")}
      </Text>
      <LegacyPasswordInput {...field("newPassword")} label="New Password" autoComplete="new-password" />
      <LegacyPasswordInput
        {...field("confirmPassword")}
        label="Confirm New Password"
        autoComplete="new-password"
      />
      <Button
        title="SAVE PASSWORD"
        buttonStyle={{ backgroundColor: "#2A3540" }}
        containerStyle={{ marginTop: 20 }}
        {...submitProps}
      />
    </View>
  );
}
