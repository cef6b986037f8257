/*
 * Checks the registration rules by changing one complete, valid registration and looking at which
 * message each field gets.
 */
import { validateWith } from "@lib/pure/validateWith";
import type { TFunction } from "i18next";
import { type RegistrationValues, registrationRules } from "./registration";

/**
 * The fake translator returns the key itself, so the expectations name rules and don't depend on
 * any language.
 */
const validate = validateWith(registrationRules(((key: string) => key) as TFunction));
/**
 * Accents, an apostrophe, a blank within a name and blanks in the phone number must all pass.
 */
const complete: RegistrationValues = {
  firstName: "José María",
  lastName: "O'Higgins",
  phoneNumber: "55 1234 5678",
  email: "Jose@marvosa.test",
  confirmEmail: "Jose@marvosa.test",
  password: "Secreto!1",
  privacy: true,
  newsletter: false,
};

test("a complete registration is in order, with or without the newsletter", () => {
  expect(validate(complete)).toEqual({});
  expect(validate({ ...complete, newsletter: true })).toEqual({});
});

test.each<[Partial<RegistrationValues>, string]>([
  [{ firstName: "" }, "requiredField"],
  [{ firstName: "J" }, "min"],
  [{ firstName: "José 2" }, "onlyLetters"],
  [{ phoneNumber: "55 1234" }, "phoneNumber.minLength"],
  [{ email: "", confirmEmail: "" }, "email"],
  [{ email: "j@marvosa.test", confirmEmail: "j@marvosa.test" }, "email"],
  [{ confirmEmail: "jose@marvosa.test" }, "confirmEmailNotMatch"],
  [{ password: "" }, "lowercase"],
  [{ password: "secreto!1" }, "uppercase"],
  [{ password: "Secreto?1" }, "specialCharacter"],
  [{ password: "Secr!1" }, "minLength"],
  [{ privacy: false }, "requiredField"],
])("%j: the first broken rule is %s", (change, rule) => {
  // The first key of the change is the field under test, so email has to stand before confirmEmail
  // in its rows. Errors at other fields don't fail the case.
  const [field = ""] = Object.keys(change);
  expect(validate({ ...complete, ...change })).toMatchObject({ [field]: `form.validation.error.${rule}` });
});
