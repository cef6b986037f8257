/*
 * Checks when a month on the iOS wheel reaches `onSubmit`: while the list is open it is held back,
 * Done hands it over, and a rest after the closing goes through directly.
 */
import "@locales/i18n";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { StatementDatePicker } from "./StatementDatePicker";

// An iPhone's panel keeps what it holds until it has slid away.
jest.mock("react-native/Libraries/Modal/Modal", () => ({ __esModule: true, default: "Modal" }));

const data = [
  { label: "Marzo 2024", value: "03-2024" },
  { label: "Abril 2024", value: "04-2024" },
];

test("the wheel of iOS hands over its month when it closes, and the one at which it rests later", async () => {
  const onSubmit = jest.fn();
  await render(<StatementDatePicker data={data} onSubmit={onSubmit} />);
  await fireEvent.press(screen.getByRole("combobox"));

  // Several elements may bear this label; the wheel is the last of them.
  const wheel = screen.getAllByLabelText("Fecha").at(-1);
  const rest = async (newValue: string, newIndex: number) =>
    wheel && (await fireEvent(wheel, "change", { nativeEvent: { newValue, newIndex } }));
  // The title takes index 0, so the first month has index 1.
  await rest("03-2024", 1);
  expect(onSubmit).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByText("Listo"));
  expect(onSubmit.mock.calls).toEqual([["03-2024"]]);
  await rest("04-2024", 2);
  expect(onSubmit).toHaveBeenLastCalledWith("04-2024");
});
