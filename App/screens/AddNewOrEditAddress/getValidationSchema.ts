/*
 * Builds the yup schema for the address form, with its messages already translated by the given t.
 * Most fields get the same chain from text(): filled in, allowed characters, shortest, longest.
 * Those that may stay empty are wrapped in optional().
 */
import AppConfig from "@config/appConfig";
import { regexp } from "@lib/pure/regexp";
import type { TFunction } from "i18next";
import { lazy, object, type StringSchema, string } from "yup";

/**
 * In characters, both ends included: a flat number "Departamento" has 12 and breaks the 10 of
 * number.
 */
const LONGEST = { text: 50, number: 10, instructions: 100 };

/**
 * Each pattern travels with the key of the message that explains its refusal.
 */
const names = { allowed: regexp.name, refusal: "onlyLetters" };
const words = { allowed: AppConfig.accentedStringRegex, refusal: "onlyWords" };
const digits = { allowed: regexp.onlyDigits, refusal: "notValid" };

/** Of each field's rules the first broken one speaks: their order matters. */
export function getValidationSchema(t: TFunction) {
  const error = (name: string, values?: object) => t(`form.validation.error.${name}`, { ...values });
  const nameOf = (label: string) => t(`addressBook.form.${label}`);
  // Serves the messages only; the two patterns below decide which phone passes.
  const phoneLength = AppConfig.phoneLength.min;

  const required = string().required(error("requiredField"));
  // lazy chooses at each validation by the current value: "" gets a bare string() and passes,
  // while "L" gets the full rule and fails a minimum of 2. Without it the required() inside the
  // rule would refuse an empty field.
  const optional = (rule: StringSchema) => lazy((value: string) => (value ? rule : string()));
  const text = (label: string, { allowed, refusal }: typeof names, min: number, max: number) =>
    required
      .matches(allowed, error(refusal, { name: nameOf(label) }))
      .min(min, error("min", { name: nameOf(label), value: min }))
      .max(max, error("max", { max }));

  return object({
    firstName: text("firstName", names, 2, LONGEST.text),
    secondName: optional(text("secondName", names, 2, LONGEST.text)),
    lastName: text("lastName", names, 2, LONGEST.text),
    mothersLastName: optional(text("mothersLastName", names, 2, LONGEST.text)),
    phone: required
      .matches(regexp.tenDigits, error("min", { name: nameOf("phoneNumber"), value: phoneLength }))
      .matches(regexp.phoneNumber, error("length", { length: phoneLength })),
    postalCode_as_zip: text("zipCode", digits, 5, 5),
    addressLine1_as_street: text("street", words, 2, LONGEST.text),
    outside: text("noOutside", words, 1, LONGEST.number),
    inside: optional(text("noInside", words, 1, LONGEST.number)),
    // The postal code brings these three: the customer could not mend a name with a period.
    addressLine2_as_cologne: required,
    city_as_municipality: required,
    state: required,
    recipientName_as_instructions: optional(
      text("addReferenceOrInstructions", words, 1, LONGEST.instructions),
    ),
  });
}
