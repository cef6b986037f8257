import { passwordRegex } from "@components/DesignSystem/PasswordRulesPlaceholder/passwordRegex";
import type { TFunction } from "i18next";
import { object, type StringSchema, string } from "yup";

/** What a new password needs, in the order in which the customer is told. */
export function withNewPasswordRules(schema: StringSchema, t: TFunction) {
  const error = (name: string, min = 1) => t(`form.validation.error.${name}`, { min });
  return schema
    .matches(passwordRegex.lowercase, error("lowercase"))
    .matches(passwordRegex.uppercase, error("uppercase"))
    .matches(passwordRegex.number, error("hasNumber"))
    .matches(passwordRegex.specialCharacter, error("specialCharacter"))
    .min(passwordRegex.minLength, error("minLength", passwordRegex.minLength));
}

export function changePasswordRules(t: TFunction) {
  const required = (name: string) => string().required(t(`form.validation.error.${name}`));
  return object({
    currentPassword: string().required(t("password_required")),
    newPassword: withNewPasswordRules(required("passwordRequired"), t),
    confirmPassword: required("confirmNewPasswordRequired").test(
      "same",
      t("form.validation.error.passwordNotMatch"),
      (text, { parent }) => text === parent.newPassword,
    ),
  });
}
