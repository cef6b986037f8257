/*
 * Builds the yup rules for passwords. The strength rules take their messages from the caller, so
 * that forms with fixed texts and translated ones can share them, and the change-password schema
 * joins them with the translated messages.
 */
import { passwordRegex } from "@components/DesignSystem/PasswordRulesPlaceholder/passwordRegex";
import type { TFunction } from "i18next";
import { object, type StringSchema, string } from "yup";

/** What a new password needs, in the order in which the customer is told. */
export const withNewPasswordRules = (
  schema: StringSchema,
  messages: Record<keyof typeof passwordRegex, string>,
) =>
  schema
    .matches(passwordRegex.lowercase, messages.lowercase)
    .matches(passwordRegex.uppercase, messages.uppercase)
    .matches(passwordRegex.number, messages.number)
    .matches(passwordRegex.specialCharacter, messages.specialCharacter)
    .min(passwordRegex.minLength, messages.minLength);

/**
 * `min` fills a placeholder in the text; the length message alone passes the real limit.
 */
export function newPasswordMessages(t: TFunction) {
  const error = (name: string, min = 1) => t(`form.validation.error.${name}`, { min });
  return {
    lowercase: error("lowercase"),
    uppercase: error("uppercase"),
    number: error("hasNumber"),
    specialCharacter: error("specialCharacter"),
    minLength: error("minLength", passwordRegex.minLength),
  };
}

/**
 * `required` goes in before the strength rules, so an empty new password is told as missing, not
 * as lacking a small letter. The confirmation is compared exactly: "secreto!1" doesn't match
 * "Secreto!1".
 */
export function changePasswordRules(t: TFunction) {
  const required = (name: string) => string().required(t(`form.validation.error.${name}`));
  return object({
    currentPassword: string().required(t("password_required")),
    newPassword: withNewPasswordRules(required("passwordRequired"), newPasswordMessages(t)),
    confirmPassword: required("confirmNewPasswordRequired").test(
      "same",
      t("form.validation.error.passwordNotMatch"),
      (text, { parent }) => text === parent.newPassword,
    ),
  });
}
