/*
 * Checks the pure helpers behind the address form, with no network or rendering involved. One form
 * is turned into the body that gets sent, rebuilt as a saved address and read back, so both
 * directions of the mapping are held to each other. The other tests feed small literals to the
 * neighbourhood rows, the reading of a place's address and the picker lists, and compare whole
 * results.
 */
import { getPlacesAddress } from "@domain/places/getPlacesAddress";
import { normalizeResponseAddress, validateAddressFormSubmitValue } from "./addressForm";
import { getPickerModalCountries } from "./countries";
import { normalizeAddressByZipCode } from "./normalizeAddressByZipCode";
import { getPickerModalStates } from "./usStates";

/**
 * Each value differs from all the others, so two fields swapped on the way out or back make the
 * round trip fail.
 */
const form = {
  firstName: "Ana",
  secondName: "Lucía",
  lastName: "Torres",
  mothersLastName: "Díaz",
  phone: "55 1234 5678",
  state: "Jalisco",
  postalCode_as_zip: "44100",
  addressLine1_as_street: "Av. Juárez",
  addressLine2_as_cologne: "centro",
  city_as_municipality: "Guadalajara",
  recipientName_as_instructions: "Portón azul",
  outside: "12",
  inside: "B",
};

// `customParams` is taken apart from the rest because a saved address carries those keys at its
// top level.
test("what the form sends comes back into the same fields", () => {
  const { customParams, ...body } = validateAddressFormSubmitValue(form, true, true, "c1", "home");
  expect(body).toMatchObject({ addressName: "home", countryCode: "MX", preferred: true, customerId: "c1" });
  expect(body).not.toHaveProperty("addressLabel");
  // The plain fields are renamed by hand to snake case here. The custom ones are spread as they
  // are, since sending and reading use the same keys for them. A new form field has to pass
  // through here too, or the final comparison fails.
  const saved = {
    first_name: body.firstName,
    last_name: body.lastName,
    phone: body.phone,
    city: body.city,
    postal_code: body.postalCode,
    address1: body.addressLine1,
    ...customParams,
  };
  expect(normalizeResponseAddress(saved)).toEqual(form);
  expect(normalizeResponseAddress(undefined)).toBeUndefined();
});

test("each new address gets a name of its own", () => {
  // Without a name, each call has to generate its own label; the pattern below is that of a
  // version 4 UUID.
  const [first, second] = [1, 2].map(() => validateAddressFormSubmitValue(form, false, false, "c1"));
  expect(first?.addressLabel).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(first?.addressLabel).not.toBe(second?.addressLabel);
  expect(first).not.toHaveProperty("addressName");
});

test("neighbourhoods become picker rows", () => {
  // The second row has no `idColonia`, so its id falls back to `nombre` in the original case,
  // while label and value are lowered.
  expect(
    normalizeAddressByZipCode([{ idColonia: "7", nombre: "Centro" }, { nombre: "Las Águilas" }]),
  ).toEqual([
    { id: "7", label: "centro", value: "centro" },
    { id: "Las Águilas", label: "las águilas", value: "las águilas" },
  ]);
  expect(normalizeAddressByZipCode("centro")).toEqual({ id: "centro", label: "centro", value: "centro" });
});

// With five or four parts between commas, the last three (postal code with city, state, country)
// are dropped, which leaves two or one. A text of a single part stays whole. The match is exact,
// down to the space before the comma.
test.each([
  ["Av. Juárez 12, Centro, 44100 Guadalajara, Jal., México", "Av. Juárez 12 , Centro"],
  ["Av. Juárez 12, 44100 Guadalajara, Jal., México", "Av. Juárez 12"],
  ["México", "México"],
])("%s begins with %s", (formatted, addressLine1) => {
  expect(getPlacesAddress([], formatted)).toEqual({ addressLine1 });
});

test("the state's long name, the country's short one, the last of a kind", () => {
  // The order matters: Guadalajara comes after Tlaquepaque and therefore wins.
  const components = [
    { types: ["country", "political"], long_name: "México", short_name: "MX" },
    { types: ["administrative_area_level_1"], long_name: "Jalisco", short_name: "Jal." },
    { types: ["locality"], long_name: "Tlaquepaque", short_name: "Tlaq." },
    { types: ["locality"], long_name: "Guadalajara", short_name: "Gdl." },
  ];
  expect(getPlacesAddress(components, "Centro")).toEqual({
    addressLine1: "Centro",
    country: "MX",
    stateCode: "Jalisco",
    city: "Guadalajara",
  });
});

test("countries and states for pickers", () => {
  const countries = getPickerModalCountries();
  // The exact lengths here and for the states must change along with the lists.
  expect(countries).toHaveLength(246);
  expect(countries.find(({ code }) => code === "MX")).toEqual({
    name: "Mexico",
    flag: "🇲🇽",
    code: "MX",
    dial_code: "+52",
  });
  expect(countries.find(({ code }) => code === "AN")?.flag).toBe("");

  const states = getPickerModalStates();
  expect(states).toHaveLength(59);
  expect(states[0]).toEqual({ Name: "AL - Alabama", Value: "AL" });
});
