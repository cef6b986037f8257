/*
 * Names the fields of a customer's personal details, derives the type of their values from that
 * list, and builds the yup schema that checks them. The schema takes the translator as an
 * argument, so its messages are worded when the rules are built.
 */
import AppConfig from "@config/appConfig";
import { regexp } from "@lib/pure/regexp";
import type { TFunction } from "i18next";
import { object, string } from "yup";
import { SHORTEST_NAME } from "../SignIn/registration";

export const personalInfoFields = [
  "firstName",
  "secondName",
  "lastName",
  "mothersName",
  "phoneHome",
] as const;

/** What the customer's record lacks has no value until the customer types one. */
export type PersonalInfoValues = { [Field in (typeof personalInfoFields)[number]]: string | undefined };

/** Of each field's rules the first broken one speaks: their order matters. */
export function personalInfoRules(t: TFunction) {
  const error = (name: string, values?: object) => t(`form.validation.error.${name}`, { ...values });
  const required = string().required(error("requiredField"));
  const digits = AppConfig.phoneLength.min;

  // An optional name may be undefined or empty: excludeEmptyString skips the pattern and the
  // length test lets falsy text through. With a shortest name of 2, "J" passes the pattern and
  // fails on length, while "2" already fails the pattern.
  const personName = (name: string, schema = string()) =>
    schema
      .matches(regexp.name, { message: error("onlyLetters"), excludeEmptyString: true })
      .test(
        "min",
        error("min", { name, value: SHORTEST_NAME }),
        (text) => !text || text.length >= SHORTEST_NAME,
      );

  return object({
    firstName: personName(t("form.label.firstName"), required),
    secondName: personName(t("form.label.secondName")),
    lastName: personName(t("form.label.lastName"), required),
    mothersName: personName(t("form.label.mothersName")),
    phoneHome: required
      .matches(regexp.tenDigits, error("min", { name: t("addressBook.form.phoneNumber"), value: digits }))
      .matches(regexp.phoneNumber, error("length", { length: digits })),
  });
}
