/*
 * Tests the contact form and the two list sheets in a browser-like page. The form test fills both
 * fields, compares the messages and then tries to save. The sheet tests share one ref, one owner
 * and one mock: they open the sheet through the ref, search, choose a row and wait until the
 * dialog is gone before opening again. Opening twice is the point, as it shows what each sheet
 * remembers of the search.
 */
import { PhoneScreen } from "../../../../scripts/jest/PhoneScreen";
import "@locales/i18n";
import { getPickerModalStates } from "@domain/addresses/usStates";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { createRef } from "react";
import type { PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { ContactInfoForm } from "./ContactInfoForm";
import { PhoneModalSheet } from "./PhoneModalSheet";
import { StatesModalSheet } from "./StatesModalSheet";

const fill = (label: string, value: string) =>
  act(async () => {
    // The blur matters: an empty value is no change to an empty field, so it is then the one event
    // that the form hears.
    const field = screen.getByLabelText(label);
    fireEvent.change(field, { target: { value } });
    fireEvent.blur(field);
  });

// "12a" is told about digits and "123" about length, so each phone number gets a single message.
// The last row has none and must be submitted.
test.each([
  ["", "", ["Email is required", "Phone Number is required"]],
  ["ana", "12a", ["Email must be a valid email", "Phone Number requires digits to be entered"]],
  ["ana@marvosa.test", "123", ["Phone Number requires at least 10 digits to be entered"]],
  ["ana@marvosa.test", "5512345678", []],
])("the contact %p, %p", async (email, phone, messages) => {
  const onSubmit = jest.fn();
  render(<ContactInfoForm onSubmit={onSubmit} />);
  await fill("Email Address", email);
  await fill("Phone Number", phone);
  expect(screen.queryAllByRole("alert").map(({ textContent }) => textContent)).toEqual(messages);
  fireEvent.click(screen.getByRole("button", { name: "SAVE" }));
  if (messages.length) return expect(onSubmit).not.toHaveBeenCalled();
  // The submit comes later than the click, hence the wait. Comparing all calls also proves that
  // there was just one.
  await waitFor(() => expect(onSubmit.mock.calls).toEqual([[{ email, phone }]]));
});

const sheet = createRef<PageSheetHandle>();
const onSelect = jest.fn();
const owner = { ref: sheet, onClose: () => sheet.current?.close() };
const countries = ["Albania", "Åland Islands", "Algeria"].map((name) => ({ name, value: name }));

const open = () => act(async () => sheet.current?.open());
const search = () => screen.getByRole<HTMLInputElement>("searchbox");
/**
 * Buttons without text, such as one with an icon, fall out: `flatMap` flattens the empty array
 * away.
 */
const rows = () => screen.getAllByRole("button").flatMap(({ textContent }) => textContent || []);
const selected = () => document.querySelector("[aria-selected=true]")?.textContent;
const find = (value: string) => fireEvent.change(search(), { target: { value } });
/**
 * Waits for the dialog to go, which also proves that a choice calls `onClose`.
 */
async function choose(name: RegExp) {
  fireEvent.click(screen.getByRole("button", { name }));
  await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());
}

test("a state is searched for, and the search is still there the next time", async () => {
  const props = { ...owner, states: getPickerModalStates(), onSelectState: onSelect };
  const { rerender } = render(<StatesModalSheet {...props} />, { wrapper: PhoneScreen });
  await open();
  find("xyz");
  screen.getByText("State searched not found");
  find("new");
  const found = ["NH - New Hampshire", "NJ - New Jersey", "NM - New Mexico", "NY - New York"];
  expect(rows()).toEqual(found);
  await choose(/NY/);
  expect(onSelect).toHaveBeenLastCalledWith("NY");

  // `rerender` keeps the component's state. A fresh `render` would start with an empty search and
  // prove nothing.
  rerender(<StatesModalSheet {...props} selected="NY" />);
  await open();
  expect([search().value, rows()]).toEqual(["new", found]);
  expect(selected()).toBe("NY - New York");
});

// Here the search is cleared by the choice, unlike in the states sheet.
test("a country is searched for with its accents, and the next one in the whole list", async () => {
  render(<PhoneModalSheet {...owner} countries={countries} onSelectCountry={onSelect} />, {
    wrapper: PhoneScreen,
  });
  await open();
  find("åland");
  await choose(/Åland/);
  // The mock is shared between tests, so the last call is checked and not the number of calls.
  expect(onSelect).toHaveBeenLastCalledWith(countries[1]);
  await open();
  expect([search().value, rows().length]).toEqual(["", countries.length]);
  // `selected` wasn't handed in, so the earlier choice alone marks no row.
  expect(selected()).toBeUndefined();
});
