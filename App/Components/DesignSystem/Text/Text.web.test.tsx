/*
 * Checks that a text with `onPress` is a link within reach of the Tab key, and that Enter presses
 * it while a letter does not.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Text } from "./Text";

test("a text that can be pressed is reached and pressed by keyboard", () => {
  const onPress = jest.fn();
  render(<Text onPress={onPress}>Términos</Text>);
  const link = screen.getByRole("link", { name: "Términos" });
  expect(link.tabIndex).toBe(0);
  fireEvent.keyDown(link, { key: "a" });
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.keyDown(link, { key: "Enter" });
  expect(onPress).toHaveBeenCalledTimes(1);
});
