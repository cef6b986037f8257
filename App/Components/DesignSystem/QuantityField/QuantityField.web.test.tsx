/*
 * Drives the dropdown as a customer would: opens it, highlights a quantity, then leaves or
 * confirms. The first test shows that highlighting alone reports nothing, the second how a
 * quantity outside the list behaves. Both share one mock, emptied before each test.
 */
import { PhoneScreen } from "../../../../scripts/jest/PhoneScreen";
import "@locales/i18n";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { QuantityField } from "./QuantityField";

const onQuantityChange = jest.fn();
const show = (quantity: number) =>
  render(<QuantityField quantity={quantity} onQuantityChange={onQuantityChange} />, {
    wrapper: PhoneScreen,
  });
const field = () => screen.getByTestId("bag-product-quantity-dropdown");
const pressed = (name: string) => fireEvent.click(screen.getByRole("radio", { name }));
/**
 * Undefined when no radio is checked, or when the sheet is closed.
 */
const highlighted = () => screen.queryByRole("radio", { checked: true })?.textContent;

beforeEach(() => onQuantityChange.mockClear());

test("a highlighted quantity is only reported once it is confirmed", async () => {
  show(2);
  expect(field().textContent).toContain("2");

  fireEvent.click(field());
  pressed("5");
  // The arrow moves the highlight from 5 to 4, still without a report.
  fireEvent.keyDown(screen.getByRole("radio", { name: "5" }), { key: "ArrowUp" });
  expect(highlighted()).toBe("4");
  // Escape closes the sheet without confirming; the radios may take a moment to go, hence the
  // wait.
  fireEvent.keyUp(document.body, { key: "Escape" });
  await waitFor(() => expect(screen.queryByRole("radio")).toBeNull());
  expect(onQuantityChange).not.toHaveBeenCalled();

  fireEvent.click(field());
  // The highlight outlives the closing: it is still 4, though the `quantity` prop is 2.
  expect(highlighted()).toBe("4");
  pressed("3");
  fireEvent.click(screen.getByRole("button", { name: "SELECCIONA" }));
  await waitFor(() => expect(onQuantityChange.mock.calls).toEqual([[3]]));
});

test("a quantity beyond the list is shown, and stays until another is chosen", () => {
  // Lets `confirm` run the timers that are pending after the press, instead of waiting for them.
  jest.useFakeTimers();
  show(18);
  const confirm = () => {
    fireEvent.click(screen.getByRole("button", { name: "SELECCIONA" }));
    jest.runOnlyPendingTimers();
  };
  expect(field().textContent).toContain("18");
  fireEvent.click(field());
  // 18 is none of the ten choices, so no radio is checked.
  expect(highlighted()).toBeUndefined();
  // Confirming without a highlight must not report 18, nor any other quantity.
  confirm();
  expect(onQuantityChange).not.toHaveBeenCalled();

  fireEvent.click(field());
  pressed("9");
  confirm();
  expect(onQuantityChange.mock.calls).toEqual([[9]]);
  jest.useRealTimers();
});
