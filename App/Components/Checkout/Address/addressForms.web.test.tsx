/*
 * Tests the delivery and the billing form from outside: fields are found by placeholder, texts are
 * typed, and messages, buttons and submitted records are compared. The delivery form gets data
 * from several sides, namely `values`, `selectedAddress`, `selectedCountry` and typing, and most
 * of its tests settle which of them wins. New props are given by drawing the same form again,
 * since a fresh one would lose what was typed. The English texts have to be loaded first, as the
 * expected messages are compared word for word.
 */
import i18n from "@locales/i18n";
import { localTranslations } from "@locales/localTranslations";
import { act, render as draw, fireEvent, screen, waitFor } from "@testing-library/react";
import type { ReactElement } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { BillingAddressForm } from "./BillingAddressForm";
import { DeliveryAddressForm, type DeliveryAddressFormProps } from "./DeliveryAddressForm";

beforeAll(() => {
  // The two flags merge the local texts deeply and let them replace those already there. The
  // promise is returned below so that the tests wait for the language.
  i18n.addResourceBundle("en", "translation", localTranslations.resources.en, true, true);
  return i18n.changeLanguage("en");
});

const render = (form: ReactElement) => draw(form, { wrapper: SafeAreaProvider });

const input = (placeholder: string) => screen.getByPlaceholderText<HTMLInputElement>(placeholder);
/**
 * Sets the whole text in one change, not letter by letter. The async `act` lets the form's
 * validation settle before the next step.
 */
const type = (placeholder: string, value: string) =>
  act(async () => fireEvent.change(input(placeholder), { target: { value } }));
const press = (name: string | RegExp) =>
  act(async () => fireEvent.click(screen.getByRole("button", { name })));
const isDisabled = (name: string) => screen.getByRole<HTMLButtonElement>("button", { name }).disabled;

/** The message under a field that holds this text and was left. */
async function messageOf(placeholder: string, text: string) {
  // Blur comes after the change because the message is expected once the field is left. The query
  // throws if there are two alerts, so no other field may complain yet; undefined means that none
  // does.
  await type(placeholder, text);
  await act(async () => fireEvent.blur(input(placeholder)));
  return screen.queryByRole("alert")?.textContent;
}

// The limits are tried from both sides: ten characters pass as a ZIP and eleven don't, and nine
// digits are one short for a phone. For the email any text will do.
test.each([
  ["Enter first name", "", "First Name is required"],
  ["Enter first name", "Ana 2", "Use only letters, spaces, hyphens and apostrophes"],
  ["Enter last name", "Núñez O'Hara-Íñigo", undefined],
  ["Enter email", "", "Email is required"],
  ["Enter email", "anything", undefined],
  ["Enter phone", "", "Phone is required"],
  ["Enter phone", "55-1234567", "Phone requires digits to be entered"],
  ["Enter phone", "551234567", "Phone requires at least 10 digits to be entered"],
  ["Enter Country", "", "Country / Region is required"],
  ["Enter street address", "", "Address is required"],
  ["Enter city", "", "City is required"],
  ["Enter ZIP", "", "Postal or ZIP Code requires digits to be entered"],
  ["Enter ZIP", "0123456789", undefined],
  ["Enter ZIP", "01234567890", "Postal or ZIP Code allows a maximum 10 characters to be entered"],
])("%s: %j", async (placeholder, text, message) => {
  render(<DeliveryAddressForm />);
  expect(await messageOf(placeholder, text)).toBe(message);
});

const place = { addressLine1: "Calle Muestra 7", city: "Toluca", stateCode: "MEX", postalCode: "50000" };

test("an address that was found fills the form; typing wins until another one is found", async () => {
  const onSubmit = jest.fn();
  // `values` is a new object each time, so a form that compared records by identity would lose the
  // typed name here.
  const form = (props: DeliveryAddressFormProps) => (
    // New records with the old content, as an owner makes them each time it is drawn.
    <DeliveryAddressForm values={{ address2: "Int. 4" }} onSubmit={onSubmit} {...props} />
  );
  const { rerender } = render(form({}));
  await type("Enter first name", "Ana");
  await type("Enter last name", "Sample");
  await type("Enter email", "ana@marvosa.test");
  await type("Enter phone", "7225550123");
  // The person is complete, but the address is still missing.
  expect(isDisabled("CONTINUE")).toBe(true);

  rerender(form({ selectedAddress: { ...place, country: "MX" } }));
  expect(isDisabled("CONTINUE")).toBe(false);
  await type("Enter city", "Metepec");
  // Equal content in a new record isn't another address, so the typed "Metepec" has to stay and is
  // what gets submitted.
  rerender(form({ selectedAddress: { ...place, country: "MX" } }));
  await press("CONTINUE");
  await waitFor(() => expect(onSubmit).toHaveBeenCalled());
  // The parts come from all sides: the name was typed, `address2` is from `values`, the street was
  // found, and the dialling code follows from the found country "MX".
  expect(onSubmit.mock.calls[0][0]).toEqual({
    firstName: "Ana",
    lastName: "Sample",
    email: "ana@marvosa.test",
    phoneCode: "MX (+52)",
    phone: "7225550123",
    countryCode: "MX",
    address1: "Calle Muestra 7",
    address2: "Int. 4",
    city: "Metepec",
    stateCode: "MEX",
    postalCode: "50000",
    billingAddressSame: true,
  });

  // Another address replaces the typed city, and what it lacks is emptied: the old ZIP "50000"
  // mustn't stay with a new street.
  rerender(form({ selectedAddress: { addressLine1: "Camino Muestra", city: "Toluca" } }));
  expect(input("Enter city").value).toBe("Toluca");
  expect(input("Enter ZIP").value).toBe("");
  expect(isDisabled("CONTINUE")).toBe(true);
});

test("a record that was submitted has to be changed before it is submitted again", async () => {
  const onSubmit = jest.fn();
  // The found address and the form's values name the street differently.
  const { addressLine1: address1, ...rest } = place;
  const person = { firstName: "Ana", lastName: "Sample", email: "a", phone: "7225550123" };
  const values = { ...person, ...rest, address1, countryCode: "Mexico", phoneCode: "Mexico (+34)" };
  const { rerender } = render(<DeliveryAddressForm values={{ ...values, billingAddressSame: false }} />);
  // A function, so that the box is read anew after each drawing.
  const box = () => screen.getByRole("checkbox", { name: "Use as Billing Address" }).ariaChecked;
  // The record is complete, so the button is disabled only because nothing was changed.
  expect([isDisabled("CONTINUE"), box()]).toEqual([true, "false"]);

  // The flag alone differs from the first record. That ticks the box and is change enough to
  // submit.
  rerender(<DeliveryAddressForm values={{ ...values, billingAddressSame: true }} onSubmit={onSubmit} />);
  expect(box()).toBe("true");
  await press("CONTINUE");
  await waitFor(() => expect(onSubmit.mock.calls).toMatchObject([[{ billingAddressSame: true }]]));
});

// The country's text follows the found address, but +1 stays where "MX" alone would give +52.
test("a dialling code chosen by hand stays when an address in another country is found", () => {
  const { rerender } = render(<DeliveryAddressForm />);
  const unitedStates = { name: "United States", flag: "", code: "US", dial_code: "+1" };
  rerender(<DeliveryAddressForm selectedCountry={unitedStates} />);
  rerender(<DeliveryAddressForm selectedAddress={{ ...place, country: "MX" }} />);
  screen.getByRole("button", { name: "Phone: MX (+1)" });
});

const canada = { name: "Canada", flag: "", code: "CA", dial_code: "+1" };
const spain = { name: "Spain", flag: "", code: "ES", dial_code: "+34" };

// Without any data it is the United States. A country in `values` wins over the selected one, a
// code or a name will do, and typed text is matched without regard to accents or a space at the
// end. The field shows the country as it was written: "México (+52)".
test.each<[DeliveryAddressFormProps, string, string]>([
  [{}, "", "United States (+1)"],
  [{ values: { countryCode: "MX" } }, "", "MX (+52)"],
  [{ values: { countryCode: "Mexico" }, selectedCountry: canada }, "", "Mexico (+52)"],
  [{}, "México ", "México (+52)"],
  [{ selectedCountry: spain }, "España", "España (+34)"],
])("the dialling code with %j and %j typed", async (props, typed, phoneCode) => {
  render(<DeliveryAddressForm {...props} />);
  if (typed) await type("Enter Country", typed);
  screen.getByRole("button", { name: `Phone: ${phoneCode}` });
});

test("each text typed as a street is searched for, an empty one ends the search", async () => {
  const searchAddress = jest.fn();
  const onResetAddresses = jest.fn();
  const search = { searchAddress, onResetAddresses };
  const { rerender } = render(<DeliveryAddressForm {...search} />);
  const nothing = () => screen.queryByText("No search results found");
  await type("Enter street address", "Mue");
  expect(nothing()).not.toBeNull();
  // The street is now filled from the record and not typed, so the message goes and no second
  // search starts.
  rerender(<DeliveryAddressForm {...search} selectedAddress={place} />);
  expect(nothing()).toBeNull();
  await type("Enter street address", "");
  expect(nothing()).toBeNull();
  // One search with "Mue" and one reset without arguments: the empty text isn't searched for.
  expect([searchAddress.mock.calls, onResetAddresses.mock.calls]).toEqual([[["Mue"]], [[]]]);
});

// A hyphen needs digits after it: "98101-" is refused and "98101-0001" passes. Nine digits are too
// few for a phone.
test.each([
  ["Full Name", "", "Full Name is required"],
  ["Zip Code", "", "Zip Code  only digits and hyphen are allowed"],
  ["Zip Code", "98101-", "Zip Code  only digits and hyphen are allowed"],
  ["Zip Code", "98101-0001", undefined],
  ["Phone Number", "206555012", "Phone Number requires at least 10 digits to be entered"],
])("billing address, %s: %j", async (placeholder, text, message) => {
  render(<BillingAddressForm onSubmit={jest.fn()} />);
  expect(await messageOf(placeholder, text)).toBe(message);
});

// City is changed first to show that a change isn't enough while the state is missing. The list
// shows "AL - Alabama", but only its value "AL" is submitted.
test("a billing address waits for its state", async () => {
  const onSubmit = jest.fn();
  const values = {
    fullName: "Ana",
    streetAddress: "Pike",
    zip: "98101",
    city: "Seattle",
    phone: "2065550123",
  };
  render(<BillingAddressForm values={values} onSubmit={onSubmit} />);
  await type("City", "Tacoma");
  expect(isDisabled("SAVE ADDRESS")).toBe(true);
  await press("State");
  await press("AL - Alabama");
  await press("SAVE ADDRESS");
  await waitFor(() => expect(onSubmit.mock.calls).toEqual([[{ ...values, city: "Tacoma", state: "AL" }]]));
});
