import { passwordRegex } from "@components/DesignSystem/PasswordRulesPlaceholder/passwordRegex";
import { string } from "yup";
import { withNewPasswordRules } from "../Password/passwordRules";

/** For a `validationSchema`: an empty password lacks, and only the last rule speaks. */
export const newPassword = withNewPasswordRules(string(), {
  lowercase: "Password must have a small letter",
  uppercase: "Password must have a capital letter",
  number: "Password must have a number",
  specialCharacter: "Password must have a special character",
  minLength: `Password must be at least ${passwordRegex.minLength} characters`,
}).required("Password is required");
