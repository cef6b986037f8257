/*
 * Tests the field as a browser shows it: the moving label, the colours of its states, what a
 * screen reader is told, the late focus and the tidying of typed text. Most tests go through
 * `Field`, a small parent that keeps the text, as the input shows only what it is given.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { createRef, useState } from "react";
import type { TextInputInstance } from "react-native";
import { TextInput, type TextInputProps } from "./TextInput";

/**
 * `value` comes after the spread, so the state wins and `props.value` is just the start. An
 * `onChange` in the props replaces `setValue`, and the text then stays as it was.
 */
function Field(props: TextInputProps) {
  const [value, setValue] = useState(props.value ?? "");
  return <TextInput label="Correo" onChange={setValue} {...props} value={value} />;
}

const input = () => screen.getByRole<HTMLInputElement>("textbox", { name: "Correo" });
const label = () => screen.getByText("Correo");

test("the label stands above a text and above the cursor, and comes down to an empty field", async () => {
  render(<Field value="ana@example.com" />);
  // Waits because the size is animated: 10px is the lifted label, 14px the resting one.
  const hasSize = (size: string) => waitFor(() => expect(label().style.fontSize).toBe(size));
  await hasSize("10px");

  fireEvent.focus(input());
  fireEvent.change(input(), { target: { value: "" } });
  // Gives a label that wrongly sinks time to leave 10px; without the pause the next check could
  // pass before it moved.
  await new Promise((resolve) => setTimeout(resolve, 100));
  await hasSize("10px");

  fireEvent.blur(input());
  await hasSize("14px");
});

const grey = "rgb(235, 234, 234)";
const gold = "rgb(235, 179, 73)";
const red = "rgb(186, 0, 0)";
const black = "rgb(24, 24, 24)";

// Each row holds the state's name, the props, the colour of the line and that of the label.
test.each<[string, TextInputProps, string, string]>([
  ["at rest", {}, grey, black],
  ["with an empty error", { error: "" }, grey, black],
  ["with an error", { error: "No" }, red, red],
  ["disabled, with an error", { error: "No", disabled: true }, "rgb(216, 216, 216)", "rgb(116, 116, 116)"],
])("colours of a field %s", (_state, props, line, text) => {
  render(<Field {...props} />);
  // The line is the bottom border of the input's parent, not of the input.
  const lineColor = () => getComputedStyle(input().parentElement as HTMLElement).borderBottomColor;
  expect(lineColor()).toBe(line);
  expect(getComputedStyle(label()).color).toBe(text);

  fireEvent.focus(input());
  // The focus turns only the grey line gold; the red line and the disabled one stay.
  expect(lineColor()).toBe(line === grey ? gold : line);
});

test("a screen reader hears the name of a field, its hint, and at once what is wrong", () => {
  const { rerender } = render(<Field helperText="El de tu cuenta" />);
  screen.getByRole("textbox", { name: "Correo", description: "El de tu cuenta" });
  rerender(<Field helperText="El de tu cuenta" error="Falta la @" />);
  // The error is read before the hint, in the order in which `useFieldNames` joins the ids.
  screen.getByRole("textbox", { name: "Correo", description: "Falta la @ El de tu cuenta" });
  expect(screen.getByRole("alert").textContent).toBe("Falta la @");
});

test("the field takes the focus a moment after it is shown, and its ref reaches the input", async () => {
  const ref = createRef<TextInputInstance>();
  render(
    <Field
      ref={ref}
      inputProps={{ autoFocus: true, keyboardType: "email-address", autoComplete: "email" }}
    />,
  );
  // Nothing has the focus right after rendering, as the field waits 100 ms before it asks for it.
  expect(document.activeElement).toBe(document.body);
  await waitFor(() => expect(document.activeElement).toBe(input()));
  expect(ref.current).toBe(input());
  expect([input().type, input().autocomplete]).toEqual(["email", "email"]);
});

// Each row holds the input's props, what is typed and what `onChange` should get. The curly
// apostrophe becomes straight in the field for words but stays in the plain one, and a trailing
// blank is lost only with the address and the digits.
test.each<[TextInputProps["inputProps"], string, string]>([
  [{ autoCapitalize: "words" }, "O’Farrill ", "O'Farrill "],
  [{ keyboardType: "email-address" }, "ana@marvosa.test ", "ana@marvosa.test"],
  [{ keyboardType: "number-pad" }, "C.P. 03100 ", "03100"],
  [{}, "\u202Ait’s\u202C ", "it’s "],
])("a field with %j takes %p as %p", (inputProps, typed, taken) => {
  const onChange = jest.fn();
  render(<Field inputProps={inputProps} onChange={onChange} />);
  // A browser's own field for addresses would take the blank off before the app sees it.
  input().type = "text";
  fireEvent.change(input(), { target: { value: typed } });
  // Compares all arguments, so it also shows that the platform's input passes the text alone, with
  // no unmasked one after it.
  expect(onChange).toHaveBeenCalledWith(taken);
});
