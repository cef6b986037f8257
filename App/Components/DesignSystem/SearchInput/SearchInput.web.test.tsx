/*
 * Plays a search field in a browser's DOM and checks what its owner hears, and in what order.
 * `open` renders the field with recorders as callbacks, and each call of `heard` empties the
 * record, so that a test sees only what came since the last one.
 */
import "@locales/i18n";
import { fireEvent, render, screen } from "@testing-library/react";
import { SearchInput, type SearchInputProps } from "./SearchInput";

function open(props: SearchInputProps = {}) {
  const heard: unknown[][] = [];
  const hear =
    (name: string) =>
    (...values: unknown[]) =>
      void heard.push([name, ...values]);
  const callbacks = {
    onChange: hear("change"),
    onSubmit: hear("submit"),
    onFocus: hear("focus"),
    onBlur: hear("blur"),
  };
  render(<SearchInput placeholder="Marca" showSearchImage={false} {...callbacks} {...props} />);
  const input = screen.getByRole<HTMLInputElement>("searchbox", { name: "Marca" });
  return {
    input,
    press: (name: string) => fireEvent.click(screen.getByRole("button", { name })),
    heard: () => heard.splice(0),
  };
}

test("capitals go to the search, the field keeps what was typed", () => {
  const { input, heard } = open({ uppercase: true });
  fireEvent.change(input, { target: { value: "luz" } });
  fireEvent.keyDown(input, { key: "Enter" });
  expect(heard()).toEqual([
    ["change", "LUZ"],
    ["submit", "luz"],
  ]);
  expect(input.value).toBe("luz");
});

// With Cancel shown, clearing keeps the focus. Without it the field blurs too, and since the text
// is empty by then, `leave` adds `onFocus(false)` after `onBlur`.
test.each<[boolean, unknown[][]]>([
  [true, [["change", ""]]],
  [false, [["change", ""], ["blur"], ["focus", false]]],
])("clearing a field whose Cancel is %p", (showCancel, expected) => {
  const { input, press, heard } = open({ value: "luz", showCancel });
  input.focus();
  expect(heard()).toEqual([["focus", true]]);
  press("Borrar todo");
  expect(input.value).toBe("");
  expect(heard()).toEqual(expected);
  expect(document.activeElement === input).toBe(showCancel);
});

test("Cancel leaves the text to the caller, who may clear it in silence", () => {
  const cancelled: (() => void)[] = [];
  const { input, press, heard } = open({ value: "luz", onCancelPress: (clear) => cancelled.push(clear) });
  input.focus();
  // Throws away the focus event, so that the next record begins with Cancel.
  heard();
  press("Cancelar");
  expect(heard()).toEqual([["blur"]]);
  expect(input.value).toBe("luz");

  fireEvent.keyDown(input, { key: "Escape" });
  expect(cancelled).toHaveLength(2);
  // The function handed over goes through `change`, which sets the text but doesn't call
  // `onChange`.
  cancelled[0]?.();
  expect(heard()).toEqual([]);
});

test("an error takes the place of the hint, and a right side that draws nothing that of no button", () => {
  open({ value: "luz", helperText: "Una marca", error: "Sin resultados", rightComponent: () => null });
  expect(screen.queryByText("Una marca")).toBeNull();
  // This query throws when the button is missing, so it needs no `expect`.
  screen.getByRole("button", { name: "Borrar todo" });
});
