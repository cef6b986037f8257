/*
 * Checks the two fields that offer choices: the street's suggestions and the picker with its
 * searchable list. The suggestions are drawn with a form that does nothing, since only the rows
 * matter there. The picker gets a real Formik form, because its value and its error have to come
 * back into the field's name.
 */
import "@locales/i18n";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { useFormik } from "formik";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { AutoComplete } from "./AutoComplete";
import { PickerModal } from "./PickerModal";

const noForm = { values: {}, errors: {}, touched: {}, setFieldTouched: jest.fn(), setFieldValue: jest.fn() };
/**
 * Four, one more than the three that are shown.
 */
const streets = ["First", "Second", "Third", "Fourth"].map((formattedAddress) => ({ formattedAddress }));
const nothing = "No search results found";

// The suggestions show with `hidden: true`. The message that nothing was found is a button by role
// too, so it counts as a row; it needs a finished search without addresses, and `fetching` holds
// it back.
test.each([
  [{ addresses: streets, hidden: true }, ["First", "Second", "Third"]],
  [{ addresses: streets, termSearched: true }, []],
  [{ hidden: true, termSearched: true, fetching: true }, []],
  [{ termSearched: true }, [nothing]],
  [{ termSearched: true, fetching: true }, []],
  [{}, []],
])("suggestions with %p", (props, rows) => {
  render(<AutoComplete formProps={noForm} name="street" {...props} />);
  expect(screen.queryAllByRole("button").map(({ textContent }) => textContent)).toEqual(rows);
});

const items = [
  { Name: "CA - California", Value: "CA" },
  { Name: "WA - Washington", Value: "WA" },
  { Name: "Number", Value: 7 },
];

function State({ initial }: { initial: string | null }) {
  const formProps = useFormik({
    initialValues: { state: initial },
    // Null and "" are both an error here, so the two cases of the last test differ only in whether
    // the field gets touched.
    validate: ({ state }) => (state ? {} : { state: "State is required" }),
    onSubmit() {},
  });
  return (
    <PickerModal formProps={formProps} name="state" items={items} textFieldProps={{ placeholder: "State" }} />
  );
}

const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));

test("an item is searched for, chosen and shown", async () => {
  render(<State initial={null} />, { wrapper: SafeAreaProvider });
  press("State");
  press("Number");
  // The name is still just "State", without a value after it.
  press("State"); // a number isn't taken
  fireEvent.change(screen.getByRole("searchbox"), { target: { value: "wASH" } });
  expect(screen.queryByText("CA - California")).toBeNull();
  press("WA - Washington");
  // Formik updates the form asynchronously, so the new name is waited for.
  await waitFor(() => screen.getByRole("button", { name: "State: WA" }));
});

// Names given as text must match in full, so "State" also proves that no error is shown.
test.each([
  [null, "State: State is required"],
  ["", "State"],
])("a list left without a choice while the value is %p", async (initial, name) => {
  render(<State initial={initial} />, { wrapper: SafeAreaProvider });
  press("State");
  press("Close");
  await waitFor(() => screen.getByRole("button", { name }));
});
