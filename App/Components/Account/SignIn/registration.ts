/*
 * Holds the blank values of the registration form and builds the yup schema that checks them. The
 * values' type is taken from the blank object, so a new field starts there and then needs its rule
 * in the schema. Messages are translated while the schema is built, so another language needs a
 * new schema.
 */
import AppConfig from "@config/appConfig";
import { regexp } from "@lib/pure/regexp";
import type { TFunction } from "i18next";
import { boolean, object, ref, string } from "yup";
import { newPasswordMessages, withNewPasswordRules } from "../Password/passwordRules";

export const LONGEST_NAME = 50;
export const SHORTEST_NAME = 2;

export const emptyRegistration = {
  firstName: "",
  lastName: "",
  /** With its blanks, as the field shows it. */
  phoneNumber: "",
  email: "",
  confirmEmail: "",
  password: "",
  privacy: false,
  newsletter: false,
};

export type RegistrationValues = typeof emptyRegistration;

/** Of each field's rules the first broken one speaks: their order matters. */
export function registrationRules(t: TFunction) {
  const error = (name: string, values?: object) => t(`form.validation.error.${name}`, { ...values });
  const isRequired = error("requiredField");
  const digits = AppConfig.phoneLength.min;

  // Both name fields share these rules; name is the translated label that goes into the message,
  // so "J" is told which field is too short.
  const personName = (name: string) =>
    string()
      .required(isRequired)
      .min(SHORTEST_NAME, error("min", { name, value: SHORTEST_NAME }))
      .max(LONGEST_NAME, error("max", { max: LONGEST_NAME }))
      .matches(regexp.name, error("onlyLetters"));

  // The email pattern stands before required, so an empty email is told it is malformed.
  // confirmEmail is compared letter by letter, and capitals count.
  return object({
    firstName: personName(t("form.label.firstName")),
    lastName: personName(t("form.label.lastName")),
    phoneNumber: string()
      .required(isRequired)
      .matches(regexp.tenDigits, error("phoneNumber.minLength", { min: digits }))
      .matches(regexp.phoneNumber, error("length", { length: digits })),
    email: string().matches(regexp.emailRegExp, error("email")).required(isRequired),
    confirmEmail: string()
      .oneOf([ref("email")], error("confirmEmailNotMatch"))
      .required(isRequired),
    password: withNewPasswordRules(string(), newPasswordMessages(t)).required(isRequired),
    privacy: boolean().oneOf([true], isRequired),
    newsletter: boolean(),
  });
}
