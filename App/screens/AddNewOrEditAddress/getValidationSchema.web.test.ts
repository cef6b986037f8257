import "../../../scripts/jest/spanish";
import { validateWith } from "@lib/validateWith";
import i18n from "@locales/i18n";
import { getValidationSchema } from "./getValidationSchema";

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

test.each<[Partial<typeof good>, object]>([
  [{}, {}],
  [
    { firstName: "", addressLine2_as_cologne: "" },
    { firstName: required, addressLine2_as_cologne: required },
  ],
  [{ firstName: "4" }, { firstName: "Por favor introduzca un Nombre válido" }],
  [
    { secondName: "L" },
    { secondName: "El campo Segundo nombre debe tener al menos 2 caracteres de longitud" },
  ],
  [{ phone: "55 1234 567" }, { phone: "El campo Teléfono debe tener al menos 10 caracteres de longitud" }],
  [
    { addressLine1_as_street: "Av. Juárez" },
    { addressLine1_as_street: "Por favor introduzca un Calle válido" },
  ],
  [{ inside: "Departamento" }, { inside: "No debe tener más de 10 caracteres" }],
])("%j gives %j", (changes, errors) => {
  expect(validateWith(getValidationSchema(i18n.t))({ ...good, ...changes })).toEqual(errors);
});
