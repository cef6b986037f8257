/*
 * Checks the dropdown through what its buttons are called and what its text says.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Dropdown } from "./Dropdown";

const sizes = [{ name: "S" }, { name: "M", id: 2 }, { name: "" }];
/**
 * Throws unless exactly one button has this name, so each press also checks what is on show.
 */
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));

test("the whole option is handed over and its name stays in the row, if it has one", () => {
  const onSelect = jest.fn();
  render(<Dropdown label="Size" data={sizes} onSelect={onSelect} />);
  press("Size");
  press("M");
  expect(onSelect).toHaveBeenCalledWith(sizes[1]);
  press("M");
  press("");
  // Found only because the row falls back to its label after the option without a name.
  press("Size");
});

test.each([
  [true, "Size"],
  [false, "No sizes available for the product"],
])("without sizes, disabled %p: %s", (disabled, text) => {
  const { container } = render(<Dropdown label="Size" disabled={disabled} onSelect={jest.fn()} />);
  expect(container.textContent).toBe(text);
});
