/*
 * Checks the personal details rules by changing one field of a complete record at a time and
 * comparing the single message that results.
 */
import { validateWith } from "@lib/pure/validateWith";
import type { TFunction } from "i18next";
import { type PersonalInfoValues, personalInfoRules } from "./personalInfo";

/**
 * Echoes the last part of the key with its values: form.validation.error.min with name firstName
 * and value 2 becomes "min firstName 2", so no translations are needed.
 */
const t = (key: string, { name = "", value = "" } = {}) =>
  [key.split(".").at(-1), name, value].join(" ").trim();
const validate = validateWith(personalInfoRules(t as TFunction));
const complete: PersonalInfoValues = {
  firstName: "José",
  secondName: undefined,
  lastName: "O'Higgins",
  mothersName: "",
  phoneHome: "55 1234 5678",
};

test("a name may be short of its optional parts, whether never given or emptied", () => {
  expect(validate(complete)).toEqual({});
});

test.each<[Partial<PersonalInfoValues>, string]>([
  [{ firstName: "" }, "requiredField"],
  [{ lastName: undefined }, "requiredField"],
  [{ firstName: "J" }, "min firstName 2"],
  [{ secondName: "J" }, "min secondName 2"],
  [{ mothersName: "2" }, "onlyLetters"],
  [{ phoneHome: "" }, "requiredField"],
  [{ phoneHome: "55 1234 567" }, "min phoneNumber 10"],
])("%j: the first broken rule is %s", (change, message) => {
  // Each row changes one field, so its only key is also where the one error must appear.
  const [field = ""] = Object.keys(change);
  expect(validate({ ...complete, ...change })).toEqual({ [field]: message });
});
