/*
 * Checks the rules of the address form by their Spanish messages, running getValidationSchema
 * through validateWith as the form does. Errors are compared as whole objects, so a complaint from
 * an unexpected field fails a case too.
 */
import "../../../scripts/jest/spanish";
import { validateWith } from "@lib/pure/validateWith";
import i18n from "@locales/i18n";
import { getValidationSchema } from "./getValidationSchema";

/**
 * Valid as it stands, with the optional fields empty. The period in the municipality would break
 * the rule for words, which that field doesn't have.
 */
const good = {
  firstName: "José María",
  secondName: "",
  lastName: "O'Farrill",
  mothersLastName: "",
  phone: "55 1234 5678",
  postalCode_as_zip: "66050",
  addressLine1_as_street: "Río Pánuco",
  outside: "1",
  inside: "",
  addressLine2_as_cologne: "centro",
  city_as_municipality: "Gral. escobedo",
  state: "Nuevo león",
  recipientName_as_instructions: "",
};
const required = "Por favor completa este campo";

// The first row proves the base valid; the others rest on that. "4" is both no letter and too
// short, and only the earlier rule speaks. "+45 2012 3456" has ten digits with its country code
// and falls at the second phone rule, "55 1234 567" with nine at the first.
test.each<[Partial<typeof good>, object]>([
  [{}, {}],
  [
    { firstName: "", addressLine2_as_cologne: "" },
    { firstName: required, addressLine2_as_cologne: required },
  ],
  [{ firstName: "4" }, { firstName: "Usa solo letras, espacios, guiones y apóstrofos" }],
  [
    { secondName: "L" },
    { secondName: "El campo Segundo nombre debe tener al menos 2 caracteres de longitud" },
  ],
  [{ phone: "+45 2012 3456" }, { phone: "Requiere 10 dígitos" }],
  [{ phone: "55 1234 567" }, { phone: "El campo Teléfono debe tener al menos 10 caracteres de longitud" }],
  [
    { addressLine1_as_street: "Av. Juárez" },
    { addressLine1_as_street: "Usa solo letras, números, espacios y guiones" },
  ],
  [{ inside: "Departamento" }, { inside: "No debe tener más de 10 caracteres" }],
])("%j gives %j", (changes, errors) => {
  expect(validateWith(getValidationSchema(i18n.t))({ ...good, ...changes })).toEqual(errors);
});

test("a stored address keeps what it holds, and is asked for what it lacks", () => {
  // A value is excused only while it equals the stored one: "S/N" passes, but "S/M" is judged by
  // the rule. Being stored doesn't excuse an empty required field.
  const stored = { ...good, firstName: "Ma. Zoë", lastName: "", phone: "+34 612 345 678", outside: "S/N" };
  const validate = validateWith(getValidationSchema(i18n.t), stored);
  expect(validate(stored)).toEqual({ lastName: required });
  expect(validate({ ...stored, lastName: "Díaz", outside: "S/M" })).toEqual({
    outside: "Usa solo letras, números, espacios y guiones",
  });
});
