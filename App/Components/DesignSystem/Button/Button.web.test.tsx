/*
 * Checks the button's ground, icon colour and presses by what the browser reports, not by class
 * names. The cases share one title, by which the button is found again.
 */
import "@locales/i18n";
import { fireEvent, render, screen } from "@testing-library/react";
import { Button, type ButtonProps } from "./Button";

const BLACK = "rgb(0, 0, 0)";
const GOLD = "rgb(235, 179, 73)";
const GREY = "rgb(216, 216, 216)";

const box = () => screen.getByRole("button", { name: "Comprar" });
const fill = () => getComputedStyle(box()).backgroundColor;

// Loading is settled before disabled: a button that is both keeps the black of its primary
// variant, and a loading secondary one borrows that black.
test.each<[string, ButtonProps, string]>([
  ["primary", {}, BLACK],
  ["secondary", { variant: "secondary" }, GOLD],
  ["loading secondary: a gold loader needs another ground", { variant: "secondary", loading: true }, BLACK],
  ["disabled", { disabled: true }, GREY],
  ["disabled and loading: not grey", { disabled: true, loading: true }, BLACK],
])("the ground of a button that is %s", (_, props, colour) => {
  render(<Button title="Comprar" {...props} />);
  expect(fill()).toBe(colour);
});

test("icons take the title's colour, pressed and disabled too", () => {
  const leftIcon = jest.fn(() => null);
  const { rerender } = render(<Button title="Comprar" leftIcon={leftIcon} />);
  expect(leftIcon).toHaveBeenLastCalledWith({ color: "#ffffff" });
  // Enter held down is a press that lasts until the key is let go, so the pressed look can be read
  // in between.
  fireEvent.keyDown(box(), { key: "Enter" });
  expect(fill()).toBe(GOLD);
  expect(leftIcon).toHaveBeenLastCalledWith({ color: "#181818" });
  fireEvent.keyUp(box(), { key: "Enter" });
  expect(fill()).toBe(BLACK);
  rerender(<Button title="Comprar" leftIcon={leftIcon} disabled />);
  expect(leftIcon).toHaveBeenLastCalledWith({ color: "#747474" });
});

// Loading blocks presses by itself, with no disabled given.
test.each([
  [{}, 1],
  [{ disabled: true }, 0],
  [{ loading: true }, 0],
])("with %p a press is heard %i times", (props, times) => {
  const onPress = jest.fn();
  render(<Button title="Comprar" onPress={onPress} {...props} />);
  fireEvent.click(box());
  expect(onPress).toHaveBeenCalledTimes(times);
});
