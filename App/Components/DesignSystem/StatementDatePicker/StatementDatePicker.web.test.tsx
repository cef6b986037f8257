/*
 * Runs the picker in a browser's list and checks what reaches `onSubmit` when a month is chosen,
 * and when it is taken back.
 */
import "@locales/i18n";
import { fireEvent, render, screen } from "@testing-library/react";
import { StatementDatePicker } from "./StatementDatePicker";

const data = [
  { label: "Marzo 2024", value: "03-2024" },
  { label: "Abril 2024", value: "04-2024" },
];

test("a month is handed over however soon the list closes; a month taken back leaves none", () => {
  const onSubmit = jest.fn();
  render(<StatementDatePicker data={data} onSubmit={onSubmit} />);
  const list = screen.getByRole("combobox");

  fireEvent.change(list, { target: { value: "04-2024" } });
  fireEvent.blur(list);
  // One call comes from the change and one from the blur, which closes the list.
  expect(onSubmit.mock.calls).toEqual([["04-2024"], ["04-2024"]]);

  fireEvent.change(list, { target: { value: "" } });
  // The empty choice alone submits nothing: the count stays at two until the blur.
  expect(onSubmit).toHaveBeenCalledTimes(2);
  fireEvent.blur(list);
  expect(onSubmit).toHaveBeenLastCalledWith(undefined);
});
