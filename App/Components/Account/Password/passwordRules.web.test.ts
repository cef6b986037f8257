/*
 * Checks which message the change-password rules give first, by spoiling one valid set of values
 * per case.
 */
import { validateWith } from "@lib/pure/validateWith";
import type { TFunction } from "i18next";
import { changePasswordRules } from "./passwordRules";

/**
 * This `t` returns its key, so the cases name keys and need no translations.
 */
const validate = validateWith(changePasswordRules(((key: string) => key) as TFunction));
const complete = { currentPassword: "old", newPassword: "Secreto!1", confirmPassword: "Secreto!1" };

test.each([
  [{}, undefined],
  [{ currentPassword: "" }, "password_required"],
  [{ newPassword: "", confirmPassword: "" }, "form.validation.error.passwordRequired"],
  [{ newPassword: "secreto1" }, "form.validation.error.uppercase"],
  [{ newPassword: "Secreto1" }, "form.validation.error.specialCharacter"],
  [{ newPassword: "Secr!1" }, "form.validation.error.minLength"],
  [{ confirmPassword: "" }, "form.validation.error.confirmNewPasswordRequired"],
  [{ confirmPassword: "secreto!1" }, "form.validation.error.passwordNotMatch"],
])("%j: the first broken rule is %s", (change, rule) => {
  // The first key changed is the field examined. Others may fail too: a new password alone no
  // longer matches its confirmation, which `toMatchObject` tolerates. For `{}` that match would
  // accept any errors, so the strict check follows.
  const [field = ""] = Object.keys(change);
  expect(validate({ ...complete, ...change })).toMatchObject(rule ? { [field]: rule } : {});
  if (!rule) expect(validate(complete)).toEqual({});
});
