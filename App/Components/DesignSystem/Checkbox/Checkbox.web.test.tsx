/*
 * Tests two selection controls side by side: the checkbox holds a value of its own, while the
 * radio button follows its props and stays checked when pressed.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { RadioButton } from "../RadioButton/RadioButton";
import { Checkbox } from "./Checkbox";

test("a checkbox keeps its own value until the given one changes", () => {
  const onValueChange = jest.fn();
  const show = (checked: boolean) => (
    <Checkbox label="Acepto" checked={checked} onValueChange={onValueChange} />
  );
  const { rerender } = render(show(false));
  const isChecked = () => screen.getByRole("checkbox", { name: "Acepto" }).getAttribute("aria-checked");

  fireEvent.click(screen.getByRole("checkbox"));
  expect(onValueChange).toHaveBeenLastCalledWith(true);
  // The parent repeats false, which is no change, so the true from the press stands.
  rerender(show(false));
  expect(isChecked()).toBe("true");

  // Going to true and back makes false a new value, and now it replaces the box's own.
  rerender(show(true));
  rerender(show(false));
  expect(isChecked()).toBe("false");

  fireEvent.keyDown(screen.getByRole("checkbox"), { key: " " });
  expect(onValueChange).toHaveBeenLastCalledWith(true);
  expect(isChecked()).toBe("true");
});

test("a radio button shows what it is given, and tells of every press", () => {
  const onValueChange = jest.fn();
  render(<RadioButton label="Recoger en tienda" checked required onValueChange={onValueChange} />);
  const radio = screen.getByRole("radio", { name: "Recoger en tienda", checked: true });
  fireEvent.click(radio);
  fireEvent.click(radio);
  // Two calls without arguments: the radio button reports a press even when it is already checked.
  expect(onValueChange.mock.calls).toEqual([[], []]);
  expect(radio.getAttribute("aria-checked")).toBe("true");
});
