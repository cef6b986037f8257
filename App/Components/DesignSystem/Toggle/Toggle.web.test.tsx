/*
 * Puts a toggle at the right of a pressable row and clicks first the switch, then the row's name,
 * to see that each press reaches one handler.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import ListItem from "../ListItem/ListItem";
import { Toggle } from "./Toggle";

test("a switch in a row is pressed without the row", () => {
  const [onSwitch, onPress] = [jest.fn(), jest.fn()];
  const toggle = <Toggle isEnabled={false} onSwitch={onSwitch} />;
  render(
    <ListItem name="Entrar con la huella" leftIcon={() => null} rightElement={toggle} onPress={onPress} />,
  );
  fireEvent.click(screen.getByRole("switch"));
  // Switched off, it asks for true, once.
  expect(onSwitch.mock.calls).toEqual([[true]]);
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText("Entrar con la huella"));
  expect(onPress).toHaveBeenCalledTimes(1);
});
